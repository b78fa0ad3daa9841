import type { ReactNode } from 'react';
import { useLocation } from 'react-router';
import { Translate } from '@/i18n/Translate';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { navbarTexts } from '@/kit/page/navbar/navbarTexts';
import { mainSectionOf } from '@/kit/page/openRoutes';
import { pageRowOf } from '@/stores/pages';

const mainPlaces = { home: 'network', groups: 'groups', contacts: 'social', help: 'MenuBar.support' };

/** What the page of the current address is called, as far as its row says. To be used by an observer. */
export function useRouteTitle(): ReactNode {
  const { t } = useNamespacedTranslation('Navbar', navbarTexts);
  const { pathname } = useLocation();
  const { title } = pageRowOf(pathname) ?? {};
  if (title && title !== 'own') return <Translate name={title} />;
  const place = mainSectionOf(pathname);
  return place && t(mainPlaces[place]);
}
