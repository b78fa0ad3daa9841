import { useLocation } from 'react-router';
import { lazyScreen } from '@/kit/lazyScreen';
import { findRow } from '@/lib/matchRow';
import { NavigationStore } from '@/stores/NavigationStore';
import type { RouteRow, RouteTable } from '@/ui/page/Feature';
import { rowsOf } from '../features';
import { SignedInRedirect } from '../landing/SignedInRedirect';
import type { ClosedAppProps } from './ClosedApp';
import { ToastRedirect } from './ToastRedirect';

const ClosedApp = lazyScreen(() => import('./ClosedApp'));

const WALLET = '/account/wallet';

/** Opens the requested page if there is one. Otherwise redirects to the wallet and shows the reason. */
function RestrictedRedirect({ reason }: ClosedAppProps) {
  const { pathname } = useLocation();
  const hasRequestedPage = NavigationStore.isFromPresent && !NavigationStore.canSetFrom(pathname);
  return hasRequestedPage ? <SignedInRedirect /> : <ToastRedirect message={reason} to={WALLET} />;
}

/**
 * Fallback row for users to whom most of the app is closed. Shows a full-page message if the wallet is closed
 * too.
 */
export function restrictedFallback(table: RouteTable, reason: ClosedAppProps['reason']): RouteRow {
  const hasWallet = findRow(rowsOf(table), WALLET) !== undefined;
  return {
    plain: hasWallet,
    isFullScreen: !hasWallet,
    hasNavBar: true,
    show: () => (hasWallet ? <RestrictedRedirect reason={reason} /> : <ClosedApp reason={reason} />),
  };
}
