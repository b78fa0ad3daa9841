import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { dispatchPixel } from '@/services/pixel';
import { NotFound } from '@/ui/lists/NotFound';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { ServiceCarousel } from './ServiceCarousel';

/** The groups of everybody, those with a free slot first. */
export const FullNetworkTab = observer(function FullNetworkTab() {
  useEffect(() => {
    dispatchPixel('page-view-home-full');
  }, []);

  const { network, networkFull, isNetworkFull } = FeedStore;
  return (
    <>
      <ServiceCarousel />
      <PostList
        pager={network}
        renderEmpty={() => !isNetworkFull && <NotFound message="FullNetwork.empty" />}
      />
      {isNetworkFull && <PostList pager={networkFull} />}
    </>
  );
});
