import { useStripeTranslation } from '@/kit/payment/useStripeTranslation';
import type { StoreOrderStatus } from './StoreOrderStatus';

/** Translated reasons why an order failed, or the store's own message if there are none. */
export function useFailureLines(order: StoreOrderStatus | undefined): string[] {
  const { tStripe } = useStripeTranslation();
  const translate = (code: string) => {
    const reason = code.toLowerCase();
    const translation = tStripe(reason);
    return translation === reason ? undefined : translation;
  };
  const { errorsCode, errorMessage } = order ?? {};
  const lines = errorsCode?.length ? errorsCode.map(translate) : [errorMessage];
  return [...new Set(lines.filter((line) => typeof line === 'string' && line !== ''))] as string[];
}
