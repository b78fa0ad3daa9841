import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { MagnifierIcon } from '@/icons/MagnifierIcon';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { SearchStore } from '../SearchStore';
import { AdBanner } from './AdBanner';
import { useSearchField } from './useSearchField';
import './SearchPage.css';

/** What was found for the text in the search field. */
const SearchPage = observer(function SearchPage() {
  useEffect(() => {
    if (FeedStore.status.services !== 'SUCCESS') void FeedStore.getAvailableServices();
  }, []);

  const field = useSearchField();
  const { posts } = SearchStore;
  return (
    <Screen wide showSearch searchProps={field}>
      {posts.isIdle ? (
        <NotFound image={<MagnifierIcon className="SearchPage--sign" />} message="Search.title" />
      ) : (
        <PostList
          title={<AdBanner />}
          pager={posts}
          renderEmpty={() => <NotFound message="Search.empty" />}
        />
      )}
    </Screen>
  );
});

export default withRouteCallback(SearchPage, () => SearchStore.reset());
