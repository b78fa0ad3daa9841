import { useEffect, useRef, useState } from 'react';
import { useAction } from '@/kit/buttons/useAction';
import { recordStep } from '@/kit/data/recordStep';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { address } from '@/lib/address';
import { inCents } from '@/lib/Money';
import { failureKind } from '@/services/AppError';
import { failureText } from '@/services/failureText';
import { messageForPeople } from '@/services/messageForPeople';
import { makeStale } from '@/services/sharedData';
import type { Offer } from '../catalog/CatalogPage';
import { amountDue, type StorePlan } from '../catalog/StoreCatalog';
import { followUnseen } from '../order/followUnseen';
import { ordersHaveChanged } from '../order/ordersHaveChanged';
import { type TextKey, useTexts } from '../useTexts';
import { type PaymentMeans, placeStoreOrder } from './placeStoreOrder';

/** Orders what is on the payment page, and leads to the order. It stays busy until the page is gone, or says why it failed. */
export function usePlaceOrder(offer: Offer, tag: string, plan: StorePlan) {
  const { t } = useTexts();
  const { setError, navigateToUrl } = useMicroFrontend();
  const [isPlaced, setPlaced] = useState(false);
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const report = (failure: unknown) => {
    console.error(failure);
    const isRefused = failureKind(failure) === 'refused';
    // What is for sale, what the user has or what can pay isn't what this page shows.
    if (isRefused) ordersHaveChanged();
    const wordsFor = (reason: string) => t(`Payment.Errors.${reason}` as TextKey, { defaultValue: '' });
    const general = isRefused ? (messageForPeople(failure) ?? t('error')) : t('Payment.unanswered');
    setError(failureText(failure, general, wordsFor));
  };

  const { run, isBusy } = useAction(async (means: PaymentMeans) => {
    if (!means) return;
    if (means.type === 'WALLET' && inCents({ value: means.balance }) < inCents(amountDue(plan))) {
      setError(t('Payment.INSUFFICIENT_BALANCE'));
      // Money may have come in since.
      makeStale('/wallet/getWalletBalance');
      return;
    }
    recordStep('confirm_payment');
    try {
      const order = await placeStoreOrder({ offer, tag, plan, paymentSource: means.type });
      recordStep('payment_successful');
      // Whoever has gone elsewhere finds it among the purchases, and nothing there sells it again.
      if (!isHere.current) return void followUnseen(order);
      setPlaced(true);
      // The way back doesn't lead to a page that would sell it again.
      navigateToUrl(address`/store/${order}/status`, { replace: true });
    } catch (failure) {
      report(failure);
    }
  });

  return { placeOrder: run, isBusy: isBusy || isPlaced };
}
