import { useConfigurations } from '@/kit/data/userHooks';
import { HomeFindYourFriendBanner } from '@/kit/friends/HomeFindYourFriendBanner';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { isReferralOn } from '@/services/isReferralOn';
import { LazyCarousel, type LazyCarouselProps } from '../rows/LazyCarousel';

const findFriendsBanner = (
  <div className="NetworkHome--banner">
    <HomeFindYourFriendBanner />
  </div>
);

function RowIfReferralOn(row: LazyCarouselProps) {
  // The page waits for the configuration if this is one of its first rows. If not, the row is hidden until
  // then.
  const { data: configurations } = useConfigurations({ suspense: row.isFirst ?? false });
  if (!isReferralOn(configurations)) return null;
  return <LazyCarousel {...row} noResultFallback={findFriendsBanner} />;
}

/**
 * Groups of the user's contacts, if referrals are enabled. If there are none, shows a banner for finding
 * friends.
 */
export const FriendsRow = (row: LazyCarouselProps) => (
  <ErrorBoundary>
    <RowIfReferralOn {...row} />
  </ErrorBoundary>
);
