import { observer } from 'mobx-react-lite';
import type { FormEvent } from 'react';
import { useLocation } from 'react-router';
import { SearchStore } from '@/groups/SearchStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { useDebouncedText } from '@/kit/hooks/useDebouncedText';
import { useParameters } from '@/kit/hooks/useParameters';
import { SearchField } from '@/kit/page/topBar/SearchField';
import { NavigationStore } from '@/stores/NavigationStore';

const PLACE = '/search';

const openResults = () => NavigationStore.route === PLACE || NavigationStore.stack(PLACE);

/** The app's own search, which a press or the first letter opens. */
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

// Both are read from the browser: the router follows a moment later, and somebody who types may be faster.
const isInNetwork = () => /\/v2\/search(\/|$)/.test(window.location.pathname);
const askedInNetwork = () => (isInNetwork() && new URLSearchParams(window.location.search).get('q')) || '';

/** Searches from wherever the user is. Where the network shows the results, its address says what for. */
export const HeaderSearch = observer(function HeaderSearch() {
  // Drawn anew with every address.
  useLocation();
  const { setParameters } = useParameters();
  const asked = useDebouncedText(askedInNetwork(), (q) => {
    // Who looks at the groups of one service may want any other.
    if (isInNetwork()) setParameters({ q, tags: null, categories: null, api: null });
  });

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isInNetwork()) asked.keepNow();
    else ownSearch.search();
  };
  return (
    // biome-ignore lint/a11y/useSemanticElements: a form sends by Enter, and the browser's own search element is younger than some phones
    <form role="search" className="Header--search" onSubmit={submit}>
      <SearchField
        desktop
        placeholder={LanguageStore.get('Header.searchPlaceholder')}
        value={isInNetwork() ? asked.typed : SearchStore.query}
        onClick={() => isInNetwork() || openResults()}
        onChange={({ target }) => (isInNetwork() ? asked.type : ownSearch.type)(target.value)}
      />
    </form>
  );
});
