import { observer } from 'mobx-react-lite';
import type { PostDetails } from '@/services/groups/Group';
import { Text } from '@/ui/text/Text';
import { cardLabel } from '../card/cardLabel';
import { PostStore } from '../PostStore';
import './CoverLabel.css';

/** The first thing to know about the group, as on its card. */
export const CoverLabel = observer(function CoverLabel() {
  const { userStatus } = PostStore;
  const details = PostStore.post as PostDetails;
  const label = cardLabel({ details, me: userStatus ? { status: userStatus } : {} });
  if (!label) return null;
  return (
    <span className="CoverLabel" data-tone={label.tone}>
      <Text id={label.text} />
    </span>
  );
});
