import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import type { TypedTexts } from '@/lib/translation/TypedTexts';
import { failureText } from '@/services/failureText';
import { useShowNotification } from '../../Notification';
import en from './texts/en';
import es from './texts/es';
import it from './texts/it';
import pt from './texts/pt';

const texts = { en, es, it, pt };

type Reason = keyof typeof en.Error;

export const useProofTexts: () => TypedTexts<typeof en> = () =>
  useNamespacedTranslation('PaymentProof', texts);

const isReason = (reason: string): reason is Reason => Object.hasOwn(en.Error, reason);

/** Shows errors about a proof, with a specific text for known reasons. */
export function useReportFailure() {
  const { t } = useProofTexts();
  const notify = useShowNotification();
  const messageFor = (reason: string) => (isReason(reason) ? t(`Error.${reason}`) : undefined);
  return {
    showError: (reason: Reason) => notify('error', t(`Error.${reason}`)),
    report: (failure: unknown) => notify('error', failureText(failure, t('Error.save'), messageFor)),
  };
}
