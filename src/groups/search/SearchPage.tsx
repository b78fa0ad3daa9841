import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { isBackNavigation } from '@/device/historyEntries';
import { LanguageStore } from '@/i18n/LanguageStore';
import { MagnifierIcon } from '@/icons/MagnifierIcon';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { useParameters } from '@/kit/hooks/useParameters';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { urlPath } from '@/lib/urls';
import { loadWithRetry } from '@/services/onServiceBack';
import { AdBanner } from '@/ui/advertising/AdBanner';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import { Text } from '@/ui/text/Text';
import { PostCardCreateGroup } from '../card/PostCardCreateGroup';
import { PostList } from '../card/PostList';
import { FeedStore } from '../FeedStore';
import { SearchStore } from '../SearchStore';
import { suggestedService } from './suggestedService';
import './SearchPage.css';

const SearchPage = observer(function SearchPage() {
  useEffect(() => loadWithRetry(FeedStore.loadServices), []);

  // Start the search of a link. On back navigation the previous results are kept.
  const { text, list } = useParameters();
  const services = list('tags');
  const tags = services.length > 1 ? services.join() : '';
  const linkedQuery = text('q');
  useEffect(() => {
    if (!linkedQuery || (isBackNavigation() && SearchStore.query)) return;
    SearchStore.search(linkedQuery);
    SearchStore.start();
  }, [linkedQuery]);

  useEffect(() => {
    if (!tags || (isBackNavigation() && !SearchStore.posts.isIdle)) return;
    SearchStore.searchServices(tags.split(','));
  }, [tags]);

  useOnPageFocus(() => SearchStore.posts.renew());

  const { posts, query, searchedText } = SearchStore;
  if (services[0] && !tags) return <RouterRedirect to={urlPath`/service-network/${services[0]}`} />;
  const suggestion = suggestedService(searchedText, posts.data);
  // On wide screens the field is in the app's header.
  const searchProps: SearchFieldProps = {
    autoFocus: true,
    placeholder: LanguageStore.get('Header.searchPlaceholder'),
    value: query,
    onChange: ({ target }) => SearchStore.type(target.value),
    onKeyDown: ({ key }) => key === 'Enter' && SearchStore.start(),
  };
  return (
    <Screen wide title={<Text id="Header.searchPlaceholder" />} showSearch searchProps={searchProps}>
      {posts.isIdle ? (
        <NotFound image={<MagnifierIcon className="SearchPage--sign" />} message="Search.title" />
      ) : (
        <PostList
          title={<AdBanner />}
          pager={posts}
          isRefreshed={false}
          first={suggestion && <PostCardCreateGroup service={suggestion} />}
          renderEmpty={() => <NotFound message="Search.empty" />}
        />
      )}
    </Screen>
  );
});

export default withRouteCallback(SearchPage, () => SearchStore.reset());
