import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Translate } from '@/i18n/Translate';
import { useReturn } from '@/kit/useReturn';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { UserAvatarStrip } from '@/ui/people/UserAvatarStrip';
import { InvitedFriends } from '../InvitedFriends';
import './ReferralInvitations.css';

const SHOWN = 10;

/** The faces of the first friends who came. */
export const ReferralInvitations = observer(function ReferralInvitations() {
  const { all } = InvitedFriends;
  useEffect(() => void InvitedFriends.all.refresh(), []);
  useReturn(() => all.renew());

  const users = all.data.slice(0, SHOWN).map((one) => ({ ...one, imagePath: one.avatar }));
  const isMore = all.length > SHOWN || (all.length === SHOWN && !all.isBlocked);
  return (
    <UserAvatarStrip
      users={users}
      title={
        <Translate
          name="ReferralInvitations.invite"
          values={{ invites: isMore ? `${SHOWN}+` : users.length }}
          tags={{ 1: <span className="ReferralInvitations--count" /> }}
        />
      }
      onSeeAll={() => NavigationStore.stack('/referral/activated')}
      emptyComponent={
        <div className="ReferralInvitations--empty">
          <ProfileAvatar image={UserStore.user.image} size={44} showVerifiedBadge={false} />
          <Translate name="ReferralInvitations.emptyText" />
        </div>
      }
    />
  );
});
