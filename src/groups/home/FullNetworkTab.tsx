import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { dispatchPixel } from '@/services/pixel';
import { UserStore } from '@/stores/UserStore';
import { Text } from '@/ui/text/Text';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { ServiceCarousel } from './ServiceCarousel';

/** The search for groups names the services that the catalogue has: it comes first. */
async function load(): Promise<void> {
  if (FeedStore.network.isSuccess) return;
  FeedStore.set('isNetworkFull', false);
  if (FeedStore.status.services !== 'SUCCESS' && (await FeedStore.getAvailableServices()))
    void UserStore.updateFunnel('joiner_network_categories');
  await FeedStore.network.getFirstPage();
}

/** The groups of everybody, those with a free slot first. */
export const FullNetworkTab = observer(function FullNetworkTab() {
  useEffect(() => {
    dispatchPixel('page-view-home-full');
    void load();
  }, []);

  const { network, networkFull, isNetworkFull } = FeedStore;
  return (
    <>
      <ServiceCarousel />
      <PostList pager={network} renderEmpty={() => !isNetworkFull && <Text id="FullNetwork.empty" />} />
      {isNetworkFull && <PostList pager={networkFull} />}
    </>
  );
});
