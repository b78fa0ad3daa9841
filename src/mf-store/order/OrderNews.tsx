import { type OwnTexts, useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { useFeatureName } from '@/kit/text/useFeatureName';
import { failureText } from '@/services/failureText';
import type { TransactionResult } from '@/services/pendingTransactions/PendingTransaction';
import { serviceMessage } from '@/services/serviceMessage';
import { hasEnded, type StoreOrderStatus } from './StoreOrderStatus';
import { useFailureLines } from './useFailureLines';

/** Separate from the store's texts, because the notification appears on any page of the app. */
const texts: OwnTexts = {
  en: {
    done: 'You now have {{feature}}',
    other: 'Your earlier order had got through: {{feature}} is paid once, the way you confirmed it first',
    failed: 'The payment of {{feature}} failed',
    see: 'Your Purchases',
  },
  es: {
    done: 'Ya tienes “{{feature}}”',
    other:
      'Tu primer pedido había llegado: “{{feature}}” se paga una sola vez, como lo confirmaste al principio',
    failed: 'No se ha podido pagar “{{feature}}”',
    see: 'Tus compras',
  },
  it: {
    done: 'Ora hai “{{feature}}”',
    other:
      'Il tuo primo ordine era arrivato: “{{feature}}” si paga una volta sola, come l’avevi confermato all’inizio',
    failed: 'Il pagamento di “{{feature}}” non è riuscito',
    see: 'I tuoi acquisti',
  },
  pt: {
    done: 'Já tens “{{feature}}”',
    other:
      'O teu primeiro pedido tinha chegado: “{{feature}}” paga-se uma só vez, como o confirmaste no início',
    failed: 'O pagamento de “{{feature}}” falhou',
    see: 'As tuas compras',
  },
};

const useNewsTexts = () => useNamespacedTranslation('OrderNews', texts);

interface OrderNewsProps {
  tag: string;
  result: TransactionResult;
  /** The result belongs to an earlier order of the feature, with another plan or payment method. */
  isOther?: boolean | undefined;
}

export function OrderNews({ tag, result: { isDone, reason }, isOther }: OrderNewsProps) {
  const { t } = useNewsTexts();
  const feature = useFeatureName(tag);
  const order = reason as StoreOrderStatus | undefined;
  const failureLines = useFailureLines(order);
  if (isDone) return t(isOther ? 'other' : 'done', { feature });
  // If the order was refused, `reason` is an error instead of a status.
  const reasons = hasEnded(order) ? failureLines : [serviceMessage(reason) ?? failureText(reason)];
  return [t('failed', { feature }), ...reasons].join('\n');
}

export const SeePurchases = () => useNewsTexts().t('see');
