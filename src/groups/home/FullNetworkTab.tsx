import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Slot } from '@/kit/page/Slot';
import { dispatchPixel } from '@/services/pixel';
import { NotFound } from '@/ui/lists/NotFound';
import { Tutorial } from '@/ui/tour/Tutorial';
import { networkTour } from '@/ui/tour/tours';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { ServiceCarousel } from './ServiceCarousel';

/** The groups of everybody, those with a free slot first. */
export const FullNetworkTab = observer(function FullNetworkTab() {
  useEffect(() => {
    dispatchPixel('page-view-home-full');
  }, []);

  const { network } = FeedStore;
  return (
    <>
      <ServiceCarousel />
      <div className="tutorial-post">
        <PostList
          pager={network}
          advert={<Slot name="feed" />}
          next={() => (FeedStore.isNetworkFull ? FeedStore.networkFull : undefined)}
          renderEmpty={() => <NotFound message="FullNetwork.empty" />}
        />
      </div>
      {network.length > 0 && <Tutorial steps={networkTour} />}
    </>
  );
});
