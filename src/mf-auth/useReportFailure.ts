import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { failureText } from '@/services/failureText';
import { serviceMessage } from '@/services/serviceMessage';
import { type TextKey, useTexts } from './useTexts';

export function useReportFailure() {
  const { setError } = useMicroFrontend();
  const { t } = useTexts();
  return (failure?: unknown) => {
    console.error(failure);
    const message = serviceMessage(failure, (code) =>
      t(`PinLogin.Refusals.${code}` as TextKey, { defaultValue: '' }),
    );
    const text = message && t('PinLogin.error', { error: JSON.stringify(message) });
    setError(text || failureText(failure, t('PinLogin.unanswered')));
  };
}
