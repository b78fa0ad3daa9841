import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useSharePrice } from '@/kit/data/useSharePrice';
import type { PostDetails } from '@/services/groups/Group';
import { loadWithRetry } from '@/services/onServiceBack';
import { Screen } from '@/ui/page/Screen';
import { PostBadgeRefund } from '@/ui/price/PostBadgeRefund';
import { PostSummaryRow } from '@/ui/price/PostSummaryRow';
import { SharePriceLines } from '@/ui/price/SharePriceLines';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import { PostButton } from '../button/PostButton';
import { PostStore } from '../PostStore';
import { useOpenGroup } from '../page/useOpenGroup';
import { CryptoStore } from '../vault/CryptoStore';
import { PeriodLines } from './PeriodLines';

const Summary = observer(function Summary() {
  const { promoTokens, isRenew, isUserOwned, isLoggedUserRenewable, isTooLateForRefund, postDetails } =
    PostStore;
  const post = PostStore.post as PostDetails;
  // The next payment can be refunded even if it is too late for the last one.
  const isRefundable =
    !isUserOwned && (isLoggedUserRenewable || (postDetails.canRefund ?? !isTooLateForRefund));
  const price = useSharePrice(post, promoTokens ?? [], isRenew);
  // `PostButton` links members to the credentials, if there are any.
  useEffect(() => (PostStore.isUserJoined ? loadWithRetry(CryptoStore.getHasSecret) : undefined), []);
  return (
    <Screen title={<Text id="PostSummary.title" />} isLoading={!promoTokens}>
      <div>
        <PeriodLines post={post} />
        {isUserOwned ? (
          <>
            <PostSummaryRow title="PostSummary.expenses">
              <Price value={post.priceNoFee} />
            </PostSummaryRow>
            <PostSummaryRow title="PostSummary.receive">
              <Price value={post.priceNoFee} /> <Text id="PostSummary.perPerson" />
            </PostSummaryRow>
          </>
        ) : (
          <SharePriceLines post={post} price={price} />
        )}
      </div>
      <PostButton badge={isRefundable && <PostBadgeRefund post={post} />} />
    </Screen>
  );
});

/** Price of a share in detail or, for the owner, the income from it. */
const PostSummary = observer(function PostSummary({ id }: { id: string }) {
  const { isLoaded, failure, retry } = useOpenGroup(id);
  // A missing price counts as a failure, as the page has nothing else to show.
  const isPriceless = isLoaded && !PostStore.hasPrice;
  if (isLoaded && !isPriceless) return <Summary />;
  return <Screen isLoading failure={failure ?? (isPriceless || undefined)} onRetry={retry} />;
});

export default PostSummary;
