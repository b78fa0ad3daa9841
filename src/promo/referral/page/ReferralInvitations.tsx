import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Translate } from '@/i18n/Translate';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { UserAvatarStrip } from '@/ui/people/UserAvatarStrip';
import { InvitedFriends } from '../InvitedFriends';
import './ReferralInvitations.css';

const MAX_AVATARS = 10;

/** Also loads the second page if the first one is full, to know whether there are more friends. */
async function loadFriends(): Promise<void> {
  const { all } = InvitedFriends;
  await all.refresh();
  if (all.length === MAX_AVATARS) await all.getNextPage();
}

/** Avatars of the first friends who have signed up. */
export const ReferralInvitations = observer(function ReferralInvitations() {
  const { all } = InvitedFriends;
  useEffect(() => void loadFriends(), []);
  useOnPageFocus(loadFriends);

  const users = all.data.slice(0, MAX_AVATARS).map((one) => ({ ...one, imagePath: one.avatar }));
  const isKnown = all.isSuccess || all.length > 0;
  return (
    <UserAvatarStrip
      users={users}
      title={
        <Translate
          name="ReferralInvitations.invite"
          values={{ invites: isKnown ? users.length + (all.length > MAX_AVATARS ? '+' : '') : '…' }}
          tags={{ 1: <span className="ReferralInvitations--count" /> }}
        />
      }
      onSeeAll={() => NavigationStore.stack('/referral/activated')}
      emptyComponent={
        !isKnown && all.isError ? (
          <ConnectionError failure={all.failure} onPress={all.getFirstPage} />
        ) : (
          <div className="ReferralInvitations--empty">
            <ProfileAvatar image={UserStore.user.image} size={44} showVerifiedBadge={false} />
            {isKnown && <Translate name="ReferralInvitations.emptyText" />}
          </div>
        )
      }
    />
  );
});
