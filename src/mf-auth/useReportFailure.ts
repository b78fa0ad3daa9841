import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { serverMessage } from '@/services/AppError';
import { failureText } from '@/services/failureText';
import { type TextKey, useTexts } from './useTexts';

/** What a service says to programs: "DEVICE_NOT_FOUND", "no_code_found". */
const isCode = (message: string): boolean => !/\s/.test(message) && /_|^[A-Z]{2}/.test(message);

/** Says why a request failed: in our words where we know the reason, else in those that the service has for people. */
export function useReportFailure() {
  const { setError } = useMicroFrontend();
  const { t } = useTexts();
  return (failure?: unknown) => {
    console.error(failure);
    const message = serverMessage(Object(failure).data);
    const wordsFor = (reason: string) => t(`PinLogin.Errors.${reason}` as TextKey, { defaultValue: '' });
    const general =
      message && !isCode(message)
        ? t('PinLogin.error', { error: JSON.stringify(message) })
        : t('PinLogin.unanswered');
    setError(failureText(failure, general, wordsFor));
  };
}
