import { useEffect } from 'react';
import { hasPlace } from '@/kit/page/places';
import { FIRST_SCREEN } from '@/stores/AppEnums';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { openReceipt } from './openReceipt';

const WALLET = '/account/wallet';

/** Where links to a receipt lead: opens it, and the wallet beneath. */
export function Invoice({ transactionId }: { transactionId: string }) {
  useEffect(() => {
    const follow = async () => {
      const isOpen = await openReceipt(transactionId);
      if (!isOpen) ToastStore.error('Receipt.open');
      NavigationStore.topTab(isOpen && hasPlace(WALLET) ? WALLET : FIRST_SCREEN);
    };
    void follow();
  }, [transactionId]);
  return <TopProgressBar />;
}
