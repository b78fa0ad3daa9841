import { observer } from 'mobx-react-lite';
import type { FormEvent } from 'react';
import { SearchStore } from '@/groups/SearchStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { SearchField } from '@/kit/page/topBar/SearchField';
import { NavigationStore } from '@/stores/NavigationStore';

const PLACE = '/search';

const openResults = () => NavigationStore.route === PLACE || NavigationStore.stack(PLACE);

/** Searches from wherever the user is: a press or the first letter opens the page with the results. */
export const HeaderSearch = observer(function HeaderSearch() {
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (!SearchStore.query.trim()) return;
    openResults();
    SearchStore.start();
  };
  return (
    // biome-ignore lint/a11y/useSemanticElements: a form sends by Enter, and the browser's own search element is younger than some phones
    <form role="search" className="Header--search" onSubmit={submit}>
      <SearchField
        desktop
        placeholder={LanguageStore.get('Header.searchPlaceholder')}
        value={SearchStore.query}
        onClick={openResults}
        onChange={({ target }) => {
          SearchStore.type(target.value);
          openResults();
        }}
      />
    </form>
  );
});
