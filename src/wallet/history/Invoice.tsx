import { useEffect } from 'react';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { homeEntryRoute } from '@/stores/homeRoute';
import { NavigationStore } from '@/stores/NavigationStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { openReceipt } from './openReceipt';

const WALLET = '/account/wallet';

/** Page for links to a receipt: opens the receipt in a new window, and the wallet in the app. */
export function Invoice({ transactionId }: { transactionId: string }) {
  useEffect(() => {
    void openReceipt(transactionId, (isAvailable) => {
      NavigationStore.topTab(isAvailable && isRouteOpen(WALLET) ? WALLET : homeEntryRoute());
    });
  }, [transactionId]);
  return <TopProgressBar />;
}
