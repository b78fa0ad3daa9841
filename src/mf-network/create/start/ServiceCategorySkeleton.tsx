import { Skeleton } from '@/kit/page/Skeleton';
import './ServiceCategoryList.css';

const tiles = [0, 1, 2, 3];

export const ServiceCategorySkeleton = () => (
  <div className="ServiceCategory">
    <Skeleton width={150} height={32} />
    <div className="ServiceCategory--services">
      {tiles.map((tile) => (
        <Skeleton key={tile} width={150} height={120} />
      ))}
    </div>
  </div>
);
