import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { failureText } from '@/services/failureText';
import { messageForPeople } from '@/services/messageForPeople';
import { type TextKey, useTexts } from './useTexts';

/** Says why a request failed: in our words where we know the reason, else in those that the service has for people. */
export function useReportFailure() {
  const { setError } = useMicroFrontend();
  const { t } = useTexts();
  return (failure?: unknown) => {
    console.error(failure);
    const message = messageForPeople(failure);
    const wordsFor = (reason: string) => t(`PinLogin.Errors.${reason}` as TextKey, { defaultValue: '' });
    const general = message
      ? t('PinLogin.error', { error: JSON.stringify(message) })
      : t('PinLogin.unanswered');
    setError(failureText(failure, general, wordsFor));
  };
}
