import { type ChangeEvent, type KeyboardEvent, useEffect, useRef } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { AdBannerStore } from '@/promo/AdBannerStore';
import { SearchStore } from '../SearchStore';

/** Who pauses that long has typed what they look for. */
const PAUSE_MS = 500;

function search() {
  const text = SearchStore.query.trim();
  if (!text) return;
  void SearchStore.posts.getFirstPage();
  void AdBannerStore.showFor('search_bar', text.split(' '));
}

/** The field of the search page: searches by itself, or at once by Enter. To be used by an observer. */
export function useSearchField(): SearchFieldProps {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    // What was typed on another page is looked for as well.
    if (SearchStore.posts.isIdle) timer.current = setTimeout(search, PAUSE_MS);
    return () => clearTimeout(timer.current);
  }, []);

  return {
    autoFocus: true,
    placeholder: LanguageStore.get('Header.searchPlaceholder'),
    value: SearchStore.query,
    onChange({ target }: ChangeEvent<HTMLInputElement>) {
      clearTimeout(timer.current);
      if (!target.value) return SearchStore.reset();
      SearchStore.search(target.value);
      timer.current = setTimeout(search, PAUSE_MS);
    },
    onKeyDown({ key }: KeyboardEvent) {
      if (key !== 'Enter') return;
      clearTimeout(timer.current);
      search();
    },
  };
}
