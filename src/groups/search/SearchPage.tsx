import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { MagnifierIcon } from '@/icons/MagnifierIcon';
import { Center } from '@/kit/page/Center';
import { Screen } from '@/ui/page/Screen';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import { Text } from '@/ui/text/Text';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { SearchStore } from '../SearchStore';
import { AdBanner } from './AdBanner';
import { useSearchField } from './useSearchField';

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
        <Center>
          <MagnifierIcon fontSize="large" />
          <Text id="Search.title" />
        </Center>
      ) : (
        <PostList title={<AdBanner />} pager={posts} renderEmpty={() => <Text id="Search.empty" />} />
      )}
    </Screen>
  );
});

export default withRouteCallback(SearchPage, () => SearchStore.reset());
