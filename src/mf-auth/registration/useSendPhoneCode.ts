import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { toResult } from '@/services/AppError';
import { codeMaybeSentText } from '@/services/failureText';
import { isEmailNotVerified, sendPhoneCode } from '@/services/phoneNumber';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { useDeviceRegistration } from './DeviceRegistrationContext';

export function useSendPhoneCode() {
  const { setError } = useMicroFrontend();
  const { t } = useTexts();
  const [, { move, attempt }] = useDeviceRegistration();
  const reportFailure = useReportFailure();

  return async (phone: string) => {
    const isCurrent = attempt();
    const [failure, codeStatus] = await toResult(sendPhoneCode(phone));
    if (!isCurrent()) return undefined;
    if (codeStatus === 'open') setError(codeMaybeSentText());
    if (!failure) return move({ phone, step: codeStatus === 'confirmed' ? 4 : 3 });
    if (!isEmailNotVerified(failure)) return reportFailure(failure);
    setError(t('PinLogin.emailNotVerifiedError'));
    return move({ phone, step: 'email_not_verified' });
  };
}
