import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { AdminName } from './AdminName';
import { CoverLabel } from './CoverLabel';
import { MoreButton } from './HeaderPost';
import { PostAdminPanel } from './PostAdminPanel';
import './PostCoverCard.css';

/** Card with the group's cover and owner, beside the group on wide screens. */
export const PostCoverCard = observer(function PostCoverCard() {
  const { post, adminDetails, isAdminGone } = PostStore;
  return (
    <aside className="PostCoverCard" aria-label={LanguageStore.get('PostAdminPanel.badge')}>
      <div className="PostCoverCard--cover">
        <Image uri={post.image} className="PostCoverCard--picture" />
        <CoverLabel />
        <MoreButton className="PostCoverCard--more" />
      </div>
      <div className="PostCoverCard--admin">
        <ProfileAvatar
          id={isAdminGone ? undefined : adminDetails.id}
          image={adminDetails.image}
          online={adminDetails.adminIsOnline}
          size={112}
          aria-label={fullNameOf(adminDetails)}
        />
        <span className="PostCoverCard--badge">
          <Text id="PostAdminPanel.badge" />
        </span>
        <h2>
          <AdminName />
        </h2>
      </div>
      <PostAdminPanel />
    </aside>
  );
});
