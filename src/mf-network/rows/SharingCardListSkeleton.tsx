import { Skeletons } from '@/kit/lists/Skeletons';
import { Skeleton } from '@/kit/page/Skeleton';
import { SharingCardSkeleton } from '../cards/SharingCardSkeleton';
import './CardRow.css';

const Card = () => (
  <div className="CardRow--one">
    <SharingCardSkeleton />
  </div>
);

export const SharingCardListSkeleton = ({ noTitle = false }: { noTitle?: boolean }) => (
  <section className="CardRow">
    {!noTitle && (
      <div className="CardRow--head">
        <h2>
          <Skeleton width={150} />
        </h2>
        <Skeleton width={75} />
      </div>
    )}
    <div className="CardRow--cards InfiniteList" data-horizontal>
      <div className="InfiniteList--rows">
        <Skeletons of={Card} />
      </div>
    </div>
  </section>
);
