import { useIsWide } from '@/kit/hooks/useIsWide';
import { Skeletons } from '@/kit/lists/Skeletons';
import { Skeleton } from '@/kit/page/Skeleton';
import { SharingCardSkeleton } from './SharingCardSkeleton';
import './CompactSharingCard.css';
import './GroupFrame.css';

const CompactSharingCardSkeleton = () => (
  <div className="GroupFrame">
    <div className="GroupFrame--head">
      <span className="GroupFrame--avatar">
        <Skeleton width={88} height={88} isRound />
      </span>
      <div className="GroupFrame--names">
        <Skeleton width={150} />
        <Skeleton width={100} />
      </div>
    </div>
    <div className="CompactSharingCard--foot">
      <p>
        <Skeleton width="60%" />
      </p>
      <p>
        <Skeleton width="60%" />
      </p>
    </div>
  </div>
);

export const CardSkeletons = () => (
  <Skeletons of={useIsWide() ? SharingCardSkeleton : CompactSharingCardSkeleton} />
);
