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
  /** 'visitor' and 'inside' show a note about refunds above the button. */
  userStatus?: MembershipStatus | '';
  className?: string;
  badge?: ReactNode;
}

/**
 * The main button of a group. Its label and action depend on the user's next step, such as joining or paying.
 * To be used as the last element of a page that has loaded the group into `PostStore`: on phones, it stays
 * visible while scrolling.
 */
export const PostButton = observer(function PostButton({ userStatus, className, badge }: PostButtonProps) {
  // Load the card: users without one can add it while their request is pending.
  useEffect(() => loadWithRetry(CardStore.load), []);

  const step = nextStep();
  if (!step) return null;
  const { press, className: stepClass, note, ...button } = step;
  return (
    <ActionBar className={className}>
      {(userStatus === 'inside' || userStatus === 'visitor') && (
        <PostBadgeRefund
          post={PostStore.post}
          // Invited users see the same text as accepted ones, as neither have to wait for the owner.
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
