import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import useSWR from 'swr';
import { translate } from '@/i18n/Translate';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { ListItemCard } from '@/kit/lists/ListItemCard';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { appUrl, withQuery } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { ContactSearchField } from '@/ui/fields/ContactSearchField';
import { Modal } from '@/ui/overlays/Modal';
import { ShareSocial } from '@/ui/share/ShareSocial';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { InvitableContactsList } from './InvitableContactsList';
import './SharePostModal.css';

const FIND_FRIENDS_ROUTE = '/contacts';
const SEARCH_DELAY_MS = 300;
const TOKEN_LIFETIME_MS = 80_000;

async function createToken(): Promise<string> {
  const token = await withTimeout(PostStore.createPostToken());
  if (!token) throw new Error('Missing invitation token');
  return token;
}

/**
 * Buttons to share a link to the group. The owner's link is also an invitation if the service returns a
 * token.
 */
const ShareLink = observer(function ShareLink() {
  const { id, post, isUserOwned } = PostStore;
  const { user } = UserStore;
  const { data: token, error } = useSWR(
    isUserOwned ? withQuery('/sharingPost/createInviteLink', { postId: id }) : null,
    createToken,
    {
      revalidateOnReconnect: false,
      dedupingInterval: TOKEN_LIFETIME_MS,
    },
  );
  const link = withQuery(appUrl(`/post/${id}`), {
    trk: 'inviter',
    inviter: user.id,
    post_referrer: fullNameOf(user),
    post_title: post.title,
    token_referrer: token,
  });
  return (
    <ShareSocial
      link={link}
      text={translate('ShareSocial.postV2', { title: post.title ?? '' })}
      title="Mivelo"
      busy={isUserOwned && !token && !error}
    />
  );
});

/** Invites others to the open group, by a link or from the user's contacts. */
const SharePostModal = observer(function SharePostModal() {
  const [query, setQuery] = useState('');
  const [invitedIds] = useState(() => observable.set<number>());

  const findFriends = () => {
    ModalStore.success('sharePost');
    NavigationStore.stack(FIND_FRIENDS_ROUTE);
  };

  return (
    <Modal target="sharePost" title="SharePostModal.title" closable>
      <Text id="SharePostModal.inviteVia" />
      <div className="SharePostModal--link">
        <ShareLink />
      </div>
      <h3>
        <Text id="SharePostModal.inviteFriends" />
      </h3>
      <div>
        <ContactSearchField
          placeholder={translate('SharePostModal.search')}
          duration={SEARCH_DELAY_MS}
          onChange={setQuery}
        />
      </div>
      {isRouteOpen(FIND_FRIENDS_ROUTE) && (
        <ListItemCard
          title={<Text id="SharePostModal.findFriends" />}
          startAdornment={<PersonAddIcon />}
          onClick={findFriends}
        />
      )}
      <InvitableContactsList key={query} query={query} invited={invitedIds} />
    </Modal>
  );
});

export default SharePostModal;
