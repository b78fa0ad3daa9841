import { useIsWide } from '@/kit/hooks/useIsWide';
import { Skeletons } from '@/kit/lists/Skeletons';
import { Skeleton } from '@/kit/page/Skeleton';
import { GroupFrameSkeleton } from './GroupFrameSkeleton';
import { SharingCardSkeleton } from './SharingCardSkeleton';
import './CompactSharingCard.css';

/** Keeps the place of a group's card in a list of phones. */
const CompactSharingCardSkeleton = () => (
  <GroupFrameSkeleton>
    <div className="CompactSharingCard--foot">
      <p>
        <Skeleton width="60%" />
      </p>
      <p>
        <Skeleton width="60%" />
      </p>
    </div>
  </GroupFrameSkeleton>
);

/** Keeps the places of groups that are still on their way, in the form that fits the screen. */
export const CardSkeletons = () => (
  <Skeletons of={useIsWide() ? SharingCardSkeleton : CompactSharingCardSkeleton} />
);
