import type { ReactNode } from 'react';
import { Skeleton } from '@/kit/page/Skeleton';
import './SharingCard.css';

export const SharingCardFrameSkeleton = ({ children }: { children: ReactNode }) => (
  <div className="SharingCard">
    <span className="SharingCard--avatar">
      <Skeleton width={88} height={88} isRound />
    </span>
    <Skeleton height={100} />
    <div className="SharingCard--title">
      <Skeleton width={150} />
    </div>
    {children}
  </div>
);

export const SharingCardSkeleton = () => (
  <SharingCardFrameSkeleton>
    <div className="SharingCard--joiners">
      <Skeleton width={88} height={32} />
    </div>
    <div className="SharingCard--foot">
      <p>
        <Skeleton width="60%" height="2em" />
      </p>
      <p>
        <Skeleton width="60%" height="2em" />
      </p>
    </div>
  </SharingCardFrameSkeleton>
);
