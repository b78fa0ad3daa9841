import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { matchPath, useLocation } from 'react-router';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { isHeaderless } from './headerlessRoutes';
import { PageHeader, type PageHeaderProps } from './PageHeader';
import { useRouteTitle } from './useRouteTitle';

interface ResponsiveHeaderProps extends PageHeaderProps {
  /** The app's full header. */
  children?: ReactNode;
}

/** Phones show the title of most pages in place of the app's full header. */
export const ResponsiveHeader = observer(function ResponsiveHeader({
  children,
  ...own
}: ResponsiveHeaderProps) {
  const { pathname } = useLocation();
  const isWide = useIsWide();
  const title = useRouteTitle();
  if (isWide || (children && isHeaderless(pathname))) return children;
  return (
    <PageHeader
      title={title}
      titleLine={matchPath('/social/*', pathname) !== null}
      noBack={matchPath('/social', pathname) !== null}
      {...own}
    />
  );
});
