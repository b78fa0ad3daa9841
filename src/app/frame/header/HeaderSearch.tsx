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

/** Search on all pages but those of the network. Opens the results on click or on the first letter. */
const ownSearch = {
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
const isInNetwork = () => /\/v2\/search(\/|$)/.test(window.location.pathname);
const networkQuery = () => (isInNetwork() && new URLSearchParams(window.location.search).get('q')) || '';

/** Search field of the header. On the network's search page the query is stored in the URL. */
export const HeaderSearch = observer(function HeaderSearch() {
  // Re-renders on each navigation.
  useLocation();
  const { setParameters } = useParameters();
  const networkField = useDebouncedText(networkQuery(), (q) => {
    // A new query resets the filters.
    if (isInNetwork()) setParameters({ q, tags: null, categories: null, api: null });
  });

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isInNetwork()) networkField.flush();
    else ownSearch.search();
  };
  return (
    // biome-ignore lint/a11y/useSemanticElements: only a form submits on Enter, and older browsers don't support the search element
    <form role="search" className="Header--search" onSubmit={submit}>
      <SearchField
        desktop
        placeholder={LanguageStore.get('Header.searchPlaceholder')}
        value={isInNetwork() ? networkField.typed : SearchStore.query}
        onClick={() => isInNetwork() || openResults()}
        onChange={({ target }) => (isInNetwork() ? networkField.type : ownSearch.type)(target.value)}
      />
    </form>
  );
});
