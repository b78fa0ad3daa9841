import { useStripeTranslation } from '@/kit/payment/useStripeTranslation';
import type { StoreOrderStatus } from './StoreOrderStatus';

/** Translated reasons why an order failed, or the store's own message if there are none. */
export function useFailureLines(order: StoreOrderStatus | undefined): string[] {
  const { tStripe } = useStripeTranslation();
  const wordsFor = (code: string) => {
    const reason = code.toLowerCase();
    const words = tStripe(reason);
    return words === reason ? undefined : words;
  };
  const { errorsCode, errorMessage } = order ?? {};
  const lines = errorsCode?.length ? errorsCode.map(wordsFor) : [errorMessage];
  return [...new Set(lines.filter((line) => typeof line === 'string' && line !== ''))] as string[];
}
