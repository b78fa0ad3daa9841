import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { matchPath, useLocation } from 'react-router';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { useIsWide } from '@/kit/useIsWide';
import { isHeaderless } from './headerlessRoutes';
import { PageHeader } from './PageHeader';
import { titleOf } from './pageTitles';

/** Phones show the title of most pages in place of the app's full header. */
export const ResponsiveHeader = observer(function ResponsiveHeader({ children }: { children: ReactNode }) {
  const { pathname } = useLocation();
  const isWide = useIsWide();
  if (isWide || isHeaderless(pathname)) return children;

  const title = titleOf(pathname);
  const hasText = title && (!LanguageStore.complete || LanguageStore.get(title));
  return (
    <PageHeader
      title={hasText && <Translate name={title} />}
      titleLine={matchPath('/social/*', pathname) !== null}
      noBack={matchPath('/social', pathname) !== null}
    />
  );
});
