import type { ReactNode } from 'react';
import { useLocation } from 'react-router';
import { Translate } from '@/i18n/Translate';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { navbarTexts } from '@/kit/page/navbar/navbarTexts';
import { mainSectionOf } from '@/kit/page/openRoutes';
import { pageRowOf } from '@/stores/pages';

const sectionTitles = { home: 'network', groups: 'groups', contacts: 'social', help: 'MenuBar.support' };

/** Returns the title of the current route, if it has one. Call it in an `observer` component. */
export function useRouteTitle(): ReactNode {
  const { t } = useNamespacedTranslation('Navbar', navbarTexts);
  const { pathname } = useLocation();
  const { title } = pageRowOf(pathname) ?? {};
  if (title && title !== 'own') return <Translate name={title} />;
  const section = mainSectionOf(pathname);
  return section && t(sectionTitles[section]);
}
