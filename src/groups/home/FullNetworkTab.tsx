import { observer } from 'mobx-react-lite';
import { type ReactNode, Suspense, useEffect } from 'react';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { Slot } from '@/kit/page/Slot';
import { dispatchPixel } from '@/services/pixel';
import { NotFound } from '@/ui/lists/NotFound';
import { Text } from '@/ui/text/Text';
import { Tutorial } from '@/ui/tour/Tutorial';
import { networkTour } from '@/ui/tour/tours';
import { PostList } from '../card/PostList';
import { useIsInExperienceTest } from '../experience/useIsInExperienceTest';
import { FeedStore } from '../FeedStore';
import { ServiceCarousel } from './ServiceCarousel';
import './FullNetworkTab.css';

const MvExperiencesCarousel = lazyScreen(() => import('../experience/MvExperiencesCarousel'));

/** Experiences, for users in the A/B test. Errors here don't affect the groups below. */
function Experiences() {
  if (!useIsInExperienceTest()) return null;
  return (
    <>
      <ErrorBoundary>
        <Suspense>
          <MvExperiencesCarousel />
        </Suspense>
      </ErrorBoundary>
      <h2 className="FullNetworkTab--title">
        <Text id="FullNetwork.posts" />
      </h2>
    </>
  );
}

/** Groups of all users, those with free slots first. */
export const FullNetworkTab = observer(function FullNetworkTab({ offers }: { offers: ReactNode }) {
  useEffect(() => {
    dispatchPixel('page-view-home-full');
  }, []);

  const { network } = FeedStore;
  return (
    <>
      <ServiceCarousel />
      <Experiences />
      <div className="tutorial-post">
        <PostList
          pager={network}
          advert={<Slot name="feed" />}
          offers={offers}
          next={() => (FeedStore.isNetworkFull ? FeedStore.networkFull : undefined)}
          renderEmpty={() => <NotFound message="FullNetwork.empty" />}
        />
      </div>
      {network.length > 0 && <Tutorial steps={networkTour} />}
    </>
  );
});
