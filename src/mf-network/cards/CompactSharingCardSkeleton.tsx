import { Skeleton } from '@/kit/page/Skeleton';
import { GroupFrameSkeleton } from './GroupFrameSkeleton';
import './CompactSharingCard.css';

/** Keeps the place of a group's card in a list of phones. */
export const CompactSharingCardSkeleton = () => (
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
