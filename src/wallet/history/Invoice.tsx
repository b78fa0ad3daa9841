import { useEffect } from 'react';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { homeEntryRoute } from '@/stores/homeRoute';
import { NavigationStore } from '@/stores/NavigationStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { openReceipt } from './openReceipt';

const WALLET = '/account/wallet';

/** Where links to a receipt lead: opens it, and the wallet beneath. */
export function Invoice({ transactionId }: { transactionId: string }) {
  useEffect(() => {
    void openReceipt(transactionId, (isThere) => {
      NavigationStore.topTab(isThere && isRouteOpen(WALLET) ? WALLET : homeEntryRoute());
    });
  }, [transactionId]);
  return <TopProgressBar />;
}
