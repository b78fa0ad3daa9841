import { useLocation } from 'react-router';
import { lazyScreen } from '@/kit/lazyScreen';
import { matchRow } from '@/lib/matchRow';

const RefundDetails = lazyScreen(() => import('./RefundDetails'));

const routes = { path: ['/post/:id/refund', '/account/wallet/refund', '/refund/details'], exact: true };

/** The refund dialog has its own routes and opens above the previous page. */
export function RefundRoutes() {
  const { pathname } = useLocation();
  return matchRow(routes, pathname) ? <RefundDetails key={pathname} /> : null;
}
