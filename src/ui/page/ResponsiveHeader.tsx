import { observer } from 'mobx-react-lite';
import { PageHeader, type PageHeaderProps } from './PageHeader';
import { useRouteTitle } from './useRouteTitle';

/** Page header for phones, with the given title or that of the route. */
export const ResponsiveHeader = observer(function ResponsiveHeader(own: PageHeaderProps) {
  const title = useRouteTitle();
  return <PageHeader {...own} title={own.title ?? title} />;
});
