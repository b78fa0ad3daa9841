import { observer } from 'mobx-react-lite';
import type { PostDetails } from '@/services/groups/Group';
import { Text } from '@/ui/text/Text';
import { cardLabel } from '../card/cardLabel';
import { PostStore } from '../PostStore';
import './CoverLabel.css';

/** Most important status of the group, as on its card. */
export const CoverLabel = observer(function CoverLabel() {
  const { userStatus, isLoggedUserRenewable } = PostStore;
  const details = PostStore.post as PostDetails;
  // Members whose renewal is due get the label for a pending payment.
  const status = isLoggedUserRenewable ? 'pending_payment' : userStatus;
  const label = cardLabel({ details, me: status ? { status } : {} });
  if (!label) return null;
  return (
    <span className="CoverLabel" data-tone={label.tone}>
      <Text id={label.text} />
    </span>
  );
});
