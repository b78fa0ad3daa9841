import type { ReactNode } from 'react';
import { useLocation } from 'react-router';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { titleOf } from './pageTitles';

/** What the page of the current address is called. To be used by an observer. */
export function useRouteTitle(): ReactNode {
  const title = titleOf(useLocation().pathname);
  const hasText = title && (!LanguageStore.complete || LanguageStore.get(title));
  return hasText ? <Translate name={title} /> : undefined;
}
