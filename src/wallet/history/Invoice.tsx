import { useEffect } from 'react';
import { hasPlace } from '@/kit/page/places';
import { homeVisit } from '@/stores/firstPlace';
import { NavigationStore } from '@/stores/NavigationStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { openReceipt } from './openReceipt';

const WALLET = '/account/wallet';

/** Where links to a receipt lead: opens it, and the wallet beneath. */
export function Invoice({ transactionId }: { transactionId: string }) {
  useEffect(() => {
    void openReceipt(transactionId, (isThere) => {
      NavigationStore.topTab(isThere && hasPlace(WALLET) ? WALLET : homeVisit());
    });
  }, [transactionId]);
  return <TopProgressBar />;
}
