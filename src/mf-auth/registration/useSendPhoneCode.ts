import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { serverMessage, toResult } from '@/services/AppError';
import { postUms } from '../postUms';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { useDeviceRegistration } from './DeviceRegistrationContext';

/** Has a code sent to a phone number, and goes to where it is entered. */
export function useSendPhoneCode() {
  const { setError } = useMicroFrontend();
  const { t } = useTexts();
  const [, { move, attempt }] = useDeviceRegistration();
  const reportFailure = useReportFailure();

  return async (phone: string) => {
    const isCurrent = attempt();
    const [failure] = await toResult(
      postUms('/sendCellphoneVerificationCode', { cellphone: phone, whatsappPermission: false }),
    );
    if (!isCurrent()) return undefined;
    if (!failure) return move({ phone, step: 3 });
    if (serverMessage(Object(failure).data) !== 'USER_EMAIL_NOT_VERIFIED_YET') return reportFailure(failure);
    setError(t('PinLogin.emailNotVerifiedError'));
    return move({ phone, step: 'email_not_verified' });
  };
}
