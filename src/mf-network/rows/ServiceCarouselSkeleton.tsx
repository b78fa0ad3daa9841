import { Skeletons } from '@/kit/lists/Skeletons';
import './CategoryCard.css';
import './ServiceCarousel.css';

const Tile = () => <span className="CategoryCard" />;

export const ServiceCarouselSkeleton = () => (
  <div className="ServiceTiles InfiniteList" data-horizontal>
    <div className="InfiniteList--rows">
      <Skeletons of={Tile} count={10} />
    </div>
  </div>
);
