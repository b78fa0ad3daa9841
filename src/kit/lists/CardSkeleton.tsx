import { Skeleton } from '../page/Skeleton';
import './CardSkeleton.css';

export const CardSkeleton = () => (
  <div className="CardSkeleton">
    <Skeleton height={132} />
    <Skeleton width="70%" />
    <Skeleton width="45%" />
  </div>
);
