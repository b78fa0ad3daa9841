import { Skeleton } from '../page/Skeleton';
import './CardSkeleton.css';

/** Placeholder of a card with a picture above its texts, such as a group's. */
export const CardSkeleton = () => (
  <div className="CardSkeleton">
    <Skeleton height={132} />
    <Skeleton width="70%" />
    <Skeleton width="45%" />
  </div>
);
