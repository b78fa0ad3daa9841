import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useUserStoreFeatures } from '@/kit/data/useUserStoreFeatures';
import { Money } from '@/lib/Money';
import type { FeedPost } from '@/services/groups/Group';
import { priceShare } from '@/services/groups/promoPricing';
import { UserStore } from '@/stores/UserStore';
import { Text } from '@/ui/text/Text';
import { RatingStore } from '../RatingStore';
import { PostCard } from './PostCard';

/** A group that somebody may join, at the price that this user would pay. */
export const NetworkPostCard = observer(function NetworkPostCard({ post }: { post: FeedPost }) {
  const { details, admin } = post;
  const { price, fee, frequency, freeSlots, totalSlots } = details;
  const { data: features } = useUserStoreFeatures({ suspense: false });
  const hasNoFee = features?.some(({ tag }) => tag === 'NO_FEE') ?? false;

  useEffect(() => {
    if (!RatingStore.starsCount[admin.id]) RatingStore.getRatingStarsDebounced([admin.id]);
  }, [admin.id]);

  const share = { monthlyPrice: price, feePrice: fee ?? Money.zero(price.currency), frequency };
  const { total, discounts } = priceShare(share, UserStore.getPromoToUseV2 ?? [], hasNoFee);
  const isOnSale = freeSlots > 0 && (hasNoFee || discounts.length > 0);

  return (
    <PostCard
      {...post}
      cardPosition="network"
      variant={isOnSale ? 'sales' : undefined}
      originalPrice={price}
      discountedPrice={total}
      stars={RatingStore.starsCount[admin.id]?.stars}
      checkIfPostMustBeHidden
    >
      <p className="PostCard--line">
        <span>
          <b>{freeSlots}</b>/{totalSlots}
        </span>
        <Text id="PostCard.freeSlots" />
      </p>
    </PostCard>
  );
});
