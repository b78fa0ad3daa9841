import { observer } from 'mobx-react-lite';
import type { FeedPost } from '@/services/groups/Group';
import { Text } from '@/ui/text/Text';
import { useOwnerStars } from '../useOwnerStars';
import { PostCard } from './PostCard';
import { usePricedPost } from './usePricedPost';

export const NetworkPostCard = observer(function NetworkPostCard({ post }: { post: FeedPost }) {
  const { details, admin } = post;
  const { freeSlots, totalSlots } = details;
  const { hasDiscount, ...prices } = usePricedPost(post);
  const stars = useOwnerStars(admin.id);

  return (
    <PostCard
      {...post}
      cardPosition="network"
      {...prices}
      variant={hasDiscount && freeSlots !== 0 ? 'sales' : undefined}
      stars={stars}
      checkIfPostMustBeHidden
    >
      {freeSlots !== undefined && (
        <p className="PostCard--line">
          <span>
            <b>{freeSlots}</b>/{totalSlots}
          </span>
          {/* The text depends on the total: "1/3 free slots" is plural. */}
          <Text id={totalSlots === 1 ? 'PostCard.freeSlot' : 'PostCard.freeSlots'} />
        </p>
      )}
    </PostCard>
  );
});
