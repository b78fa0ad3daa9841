import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { failureText } from '@/services/failureText';
import { messageForPeople } from '@/services/messageForPeople';
import { type TextKey, useTexts } from './useTexts';

/** Says why a request failed: in our words where we know the reason, else in those that the service has for people. */
export function useReportFailure() {
  const { setError } = useMicroFrontend();
  const { t } = useTexts();
  /** A reason may mean something else for a PIN than for a code that was sent. */
  return (failure?: unknown, isOfPin = false) => {
    console.error(failure);
    const message = messageForPeople(failure);
    const textOf = (key: string) => t(`PinLogin.${key}` as TextKey, { defaultValue: '' });
    const wordsFor = (reason: string) =>
      (isOfPin && textOf(`PinErrors.${reason}`)) || textOf(`Errors.${reason}`);
    const general = message
      ? t('PinLogin.error', { error: JSON.stringify(message) })
      : t('PinLogin.unanswered');
    setError(failureText(failure, general, wordsFor));
  };
}
