import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { CardStore } from '@/card/CardStore';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { loadWithRetry } from '@/services/onServiceBack';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { ActionBar } from '@/ui/page/ActionBar';
import { PostBadgeRefund } from '@/ui/price/PostBadgeRefund';
import { Text } from '@/ui/text/Text';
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

/**
 * The one button of a group: it says and does what comes next for this user, from joining to paying and beyond. Place it as
 * the last part of a page that has loaded the group into `PostStore`: phones keep it in sight.
 */
export const PostButton = observer(function PostButton({ userStatus, className, badge }: PostButtonProps) {
  // Whoever waits for an answer and has no card can add one.
  useEffect(() => loadWithRetry(CardStore.load), []);

  const step = nextStep();
  if (!step) return null;
  const { press, className: stepClass, note, ...button } = step;
  return (
    <ActionBar className={className}>
      {(userStatus === 'inside' || userStatus === 'visitor') && (
        <PostBadgeRefund
          post={PostStore.post}
          // Who was invited waits for no answer.
          description={`PostHeader.badgeShield.${PostStore.wasInvited ? 'inside' : userStatus}`}
        />
      )}
      {badge}
      {note && (
        <p>
          <Text id={note} />
        </p>
      )}
      <ModalButton {...button} className={stepClass} onPress={press} />
    </ActionBar>
  );
});
