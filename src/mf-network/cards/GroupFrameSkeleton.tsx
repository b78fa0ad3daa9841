import type { ReactNode } from 'react';
import { Skeleton } from '@/kit/page/Skeleton';
import './GroupFrame.css';

/** Keeps the place of a group's card on phones. */
export const GroupFrameSkeleton = ({ children }: { children: ReactNode }) => (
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
    {children}
  </div>
);
