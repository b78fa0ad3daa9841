import { type OwnTexts, useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { useStripeTranslation } from '@/kit/payment/useStripeTranslation';
import type { StoreOrderStatus } from './StoreOrderStatus';

/** Its own: orders are told of where the store isn't open, too. */
const texts: OwnTexts = {
  en: { unpaid: 'Nothing was charged.' },
  es: { unpaid: 'No te hemos cobrado nada.' },
  it: { unpaid: 'Non hai pagato nulla.' },
  pt: { unpaid: 'Não pagaste nada.' },
};

/** Why an order failed, in words, and that it has cost nothing. For a reason without words, the store's own message stands. */
export function useFailureLines(order: StoreOrderStatus | undefined): string[] {
  const { t } = useNamespacedTranslation('OrderFailure', texts);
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
  return [
    ...new Set(lines.filter((line) => typeof line === 'string' && line !== '')),
    t('unpaid'),
  ] as string[];
}
