import type { ReactNode } from 'react';
import { useLocation } from 'react-router';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { navbarTexts } from '@/kit/page/navbar/navbarTexts';
import { mainPlaceOf } from '@/kit/page/places';
import { titleOf } from './pageTitles';

/** The main places that have no other title are called as in the navigation bar. */
const mainPlaces = { home: 'network', groups: 'groups', contacts: 'social', help: 'MenuBar.support' };

/** What the page of the current address is called. To be used by an observer. */
export function useRouteTitle(): ReactNode {
  const { t } = useNamespacedTranslation('Navbar', navbarTexts);
  const { pathname } = useLocation();
  const title = titleOf(pathname);
  const hasText = title && (!LanguageStore.complete || LanguageStore.get(title));
  if (hasText) return <Translate name={title} />;
  const place = mainPlaceOf(pathname);
  return place && t(mainPlaces[place]);
}
