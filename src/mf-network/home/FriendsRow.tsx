import { useConfigurations } from '@/kit/data/userHooks';
import { HomeFindYourFriendBanner } from '@/kit/friends/HomeFindYourFriendBanner';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { isReferralOn } from '@/services/isReferralOn';
import { LazyCarousel, type LazyCarouselProps } from '../rows/LazyCarousel';

const invitation = (
  <div className="NetworkHome--banner">
    <HomeFindYourFriendBanner />
  </div>
);

function RowIfOn(row: LazyCarouselProps) {
  // Without an answer it is off, and holds up no other row for long.
  const { data: configurations } = useConfigurations({ suspense: row.isFirst ?? false });
  if (!isReferralOn(configurations)) return null;
  return <LazyCarousel {...row} noResultFallback={invitation} />;
}

/** The groups of the user's contacts, where the operator lets people bring theirs; who has none is shown how. */
export const FriendsRow = (row: LazyCarouselProps) => (
  <ErrorBoundary>
    <RowIfOn {...row} />
  </ErrorBoundary>
);
