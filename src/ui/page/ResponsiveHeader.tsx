import { observer } from 'mobx-react-lite';
import { PageHeader, type PageHeaderProps } from './PageHeader';
import { useRouteTitle } from './useRouteTitle';

/** Phones show the title of a page, its own or that of its address, in place of the app's full header. */
export const ResponsiveHeader = observer(function ResponsiveHeader(own: PageHeaderProps) {
  const title = useRouteTitle();
  return <PageHeader {...own} title={own.title ?? title} />;
});
