import { Skeleton } from '@/kit/page/Skeleton';
import { SharingCardFrameSkeleton } from '../cards/SharingCardSkeleton';
import './GroupCard.css';

export const GroupCardSkeleton = () => (
  <SharingCardFrameSkeleton>
    <div className="GroupCard" aria-hidden="true">
      <p className="GroupCard--amount">
        <Skeleton height={30} />
      </p>
      <dl>
        <div>
          <Skeleton />
        </div>
        <div>
          <Skeleton />
        </div>
        <div>
          <Skeleton />
        </div>
      </dl>
    </div>
  </SharingCardFrameSkeleton>
);
