import { observer } from 'mobx-react-lite';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { Money } from '@/lib/Money';
import { urlPath } from '@/lib/urls';
import type { ActivatedUser } from '@/services/referral';
import { NavigationStore } from '@/stores/NavigationStore';
import { rewardText } from './rewardText';

interface FriendRowProps {
  friend: ActivatedUser;
  /** Shows the state of the reward instead of its amount. */
  hasState: boolean;
}

export const FriendRow = observer(function FriendRow({ friend, hasState }: FriendRowProps) {
  const { id, avatar, trust, amount, promoStatus } = friend;
  const fullName = fullNameOf(friend);
  const profilePath = urlPath`/profile/${id}`;
  const state = hasState && rewardText(friend);
  return (
    <article className="FriendRow" data-status={promoStatus ?? 'PENDING'}>
      <UserAvatar
        size={50}
        fullName={fullName}
        profilePictureUrl={avatar}
        trust={trust}
        profileUrl={profilePath}
        onClick={() => NavigationStore.stack(profilePath)}
      />
      <span className="FriendRow--texts">
        {fullName}
        {state && <small>{state}</small>}
      </span>
      {!hasState && amount && <b>{Money.toString(amount)}</b>}
    </article>
  );
});
