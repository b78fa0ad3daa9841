import { observer } from 'mobx-react-lite';
import type { FormEvent } from 'react';
import { useLocation } from 'react-router';
import { SearchStore } from '@/groups/SearchStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { useDebouncedText } from '@/kit/hooks/useDebouncedText';
import { useParameters } from '@/kit/hooks/useParameters';
import { SearchField } from '@/kit/page/topBar/SearchField';
import { NavigationStore } from '@/stores/NavigationStore';

const SEARCH_PATH = '/search';

const openResults = () => NavigationStore.route === SEARCH_PATH || NavigationStore.stack(SEARCH_PATH);

/** Search on all pages but the network's search page. Opens the results on click or on the first letter. */
const mainSearch = {
  search() {
    if (!SearchStore.query.trim()) return;
    openResults();
    SearchStore.start();
  },
  type(text: string) {
    SearchStore.type(text);
    openResults();
  },
};

// Read from `window.location`, as the router updates later and the user may already be typing.
const isOnNetworkSearch = () => /\/v2\/search(\/|$)/.test(window.location.pathname);
const networkQuery = () =>
  (isOnNetworkSearch() && new URLSearchParams(window.location.search).get('q')) || '';

/** Search field of the header. On the network's search page the query is stored in the URL. */
export const HeaderSearch = observer(function HeaderSearch() {
  // Re-renders on each navigation.
  useLocation();
  const { setParameters } = useParameters();
  const networkField = useDebouncedText(networkQuery(), (q) => {
    // A new query resets the filters.
    if (isOnNetworkSearch()) setParameters({ q, tags: null, categories: null, api: null });
  });

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isOnNetworkSearch()) networkField.flush();
    else mainSearch.search();
  };
  return (
    // biome-ignore lint/a11y/useSemanticElements: only a form submits on Enter, and older browsers don't support the search element
    <form role="search" className="Header--search" onSubmit={submit}>
      <SearchField
        desktop
        placeholder={LanguageStore.get('Header.searchPlaceholder')}
        value={isOnNetworkSearch() ? networkField.typed : SearchStore.query}
        onClick={() => isOnNetworkSearch() || openResults()}
        onChange={({ target }) => (isOnNetworkSearch() ? networkField.type : mainSearch.type)(target.value)}
      />
    </form>
  );
});
