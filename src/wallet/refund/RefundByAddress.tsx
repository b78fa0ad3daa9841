import { useLocation } from 'react-router';
import { lazyScreen } from '@/kit/lazyScreen';
import { matchRow } from '@/lib/matchRow';

const RefundDetails = lazyScreen(() => import('./RefundDetails'));

const places = { path: ['/post/:id/refund', '/account/wallet/refund', '/refund/details'], exact: true };

/** The refund has addresses of its own and lies above the page that it was opened from. */
export function RefundByAddress() {
  const { pathname } = useLocation();
  return matchRow(places, pathname) ? <RefundDetails key={pathname} /> : null;
}
