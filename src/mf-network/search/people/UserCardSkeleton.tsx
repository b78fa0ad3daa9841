import { Skeleton } from '@/kit/page/Skeleton';
import './UserCard.css';

export const UserCardSkeleton = () => (
  <div className="UserCard">
    <div className="UserCard--person">
      <Skeleton width={48} height={48} isRound />
      <div className="UserCard--names">
        <Skeleton width={140} />
      </div>
      <Skeleton width={48} height={48} isRound />
    </div>
    <p className="UserCard--groups">
      <Skeleton width={200} />
    </p>
  </div>
);
