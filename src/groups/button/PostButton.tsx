import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { CardStore } from '@/checkout/CardStore';
import { ShieldIcon } from '@/icons/ShieldIcon';
import { hasPlace } from '@/kit/page/places';
import { address } from '@/lib/address';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { NavigationStore } from '@/stores/NavigationStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { PostBadge } from '@/ui/messages/PostBadge';
import { ActionBar } from '@/ui/page/ActionBar';
import { PostStore } from '../PostStore';
import { nextStep } from './nextStep';

interface PostButtonProps {
  /** With it, who could pay reads of the refund above the button. */
  userStatus?: MembershipStatus | '';
  /** Of the bar. */
  className?: string;
  /** Above the button. */
  badge?: ReactNode;
}

/** The refund that protects a first payment, which leads to how it works. */
function RefundPromise({ userStatus }: { userStatus: 'inside' | 'visitor' }) {
  const badge = (
    <PostBadge border image={<ShieldIcon />} description={`PostHeader.badgeShield.${userStatus}`} />
  );
  const place = address`/post/${PostStore.id}/refund`;
  if (!hasPlace(place)) return badge;
  const open = () => NavigationStore.stack(place, { ...PostStore.post, postId: PostStore.id });
  return <Touchable onPress={open}>{badge}</Touchable>;
}

/**
 * The one button of a group: it says and does what comes next for this user, from joining to paying and beyond. Place it as
 * the last part of a page that has loaded the group into `PostStore`: phones keep it in sight.
 */
export const PostButton = observer(function PostButton({ userStatus, className, badge }: PostButtonProps) {
  // Whoever waits for an answer and has no card can add one.
  useEffect(() => void CardStore.load(), []);

  const step = nextStep();
  if (!step) return null;
  const { press, className: stepClass, ...button } = step;
  return (
    <ActionBar className={className}>
      {(userStatus === 'inside' || userStatus === 'visitor') && <RefundPromise userStatus={userStatus} />}
      {badge}
      <ModalButton {...button} className={stepClass} onPress={press} />
    </ActionBar>
  );
});
