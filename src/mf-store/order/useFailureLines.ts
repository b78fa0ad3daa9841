import { useStripeTranslation } from '@/kit/payment/useStripeTranslation';
import type { StoreOrderStatus } from './StoreOrderStatus';

/** Why an order failed, in words. For a reason that has none, the store's own message stands. */
export function useFailureLines(order: StoreOrderStatus | undefined): string[] {
  const { tStripe } = useStripeTranslation();
  const wordsFor = (code: string) => {
    const reason = code.toLowerCase();
    const words = tStripe(reason);
    return words === reason ? undefined : words;
  };
  const { errorsCode, errorMessage } = order ?? {};
  const lines = errorsCode?.length
    ? errorsCode.map((code) => wordsFor(code) ?? errorMessage)
    : [errorMessage];
  return [...new Set(lines)].filter((line) => typeof line === 'string' && line !== '') as string[];
}
