import { observer } from 'mobx-react-lite';
import { PageHeader, type PageHeaderProps } from './PageHeader';
import { useRouteTitle } from './useRouteTitle';

/** Page header for phones, with the given title or that of the route. */
export const ResponsiveHeader = observer(function ResponsiveHeader(props: PageHeaderProps) {
  const title = useRouteTitle();
  return <PageHeader {...props} title={props.title ?? title} />;
});
