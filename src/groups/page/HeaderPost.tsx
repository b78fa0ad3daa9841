import { observer } from 'mobx-react-lite';
import { ChatIcon } from '@/icons/ChatIcon';
import { MenuIcon } from '@/icons/MenuIcon';
import { SettingsIcon } from '@/icons/SettingsIcon';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { urlPath } from '@/lib/urls';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { IconButton } from '@/ui/buttons/IconButton';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Text } from '@/ui/text/Text';
import { moreActions } from '../members/moreActions';
import { PostStore } from '../PostStore';
import { AdminName } from './AdminName';
import { AdminStars } from './AdminStars';
import { GroupBar } from './GroupBar';
import './HeaderPost.css';

/** Opens the chat for members. For everyone else, a dialog explains how to get access. */
function openChat() {
  if (PostStore.isUserOwned || PostStore.isUserJoinedOrSuspended)
    NavigationStore.stack(urlPath`/post/${PostStore.id}/chat`);
  else ModalStore.pending('chatPost');
}

/** Opens the settings for the group's owner, and further actions for everyone else. */
export const MoreButton = observer(function MoreButton({ className }: { className?: string }) {
  const { isUserOwned, isClosed } = PostStore;
  const modal = isUserOwned ? 'editPost' : 'postMore';
  const hasActions = isUserOwned ? !isClosed : moreActions().length > 0;
  if (!ModalStore.has(modal) || !hasActions) return null;
  return (
    <IconButton
      name={isUserOwned ? 'HeaderPost.settings' : 'HeaderPost.more'}
      className={className}
      color="primary"
      variant="filled"
      onClick={() => ModalStore.pending(modal)}
    >
      {isUserOwned ? <SettingsIcon color="inherit" /> : <MenuIcon color="inherit" />}
    </IconButton>
  );
});

/** Top bar of the group page on phones. `PostHeader` is the card below it. */
export const HeaderPost = observer(function HeaderPost() {
  const { adminDetails, id, isAdminGone } = PostStore;
  return (
    <GroupBar>
      <ProfileAvatar
        id={isAdminGone ? undefined : adminDetails.id}
        image={adminDetails.image}
        online={adminDetails.adminIsOnline}
        size={40}
        aria-label={fullNameOf(adminDetails)}
      />
      <div className="HeaderPost">
        <b>
          <AdminName />
        </b>
        <span>
          <Text id="HeaderPost.title" /> <AdminStars />
        </span>
      </div>
      {isRouteOpen(urlPath`/post/${id}/chat`) && (
        <IconButton name="HeaderPost.chat" color="primary" variant="filled" onClick={openChat}>
          <ChatIcon />
        </IconButton>
      )}
      <MoreButton />
    </GroupBar>
  );
});
