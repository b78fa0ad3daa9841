import { useStripeTranslation } from '@/kit/payment/useStripeTranslation';
import type { StoreOrderStatus } from './StoreOrderStatus';

/** Why an order failed, in words. Without a reason, the store's own message stands. */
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
