import { FlatButton } from '@/kit/buttons/FlatButton';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { toResult } from '@/services/AppError';
import { mailMaybeSentText } from '@/services/failureText';
import { sendVerificationEmail } from '@/services/phoneNumber';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { useDeviceRegistration } from './DeviceRegistrationContext';
import { useSendPhoneCode } from './useSendPhoneCode';

/** Shown to users without a verified email address, since the service sends them no SMS codes. */
export function EmailNotVerifiedStep() {
  const { t } = useTexts();
  const { setError } = useMicroFrontend();
  const [{ phone }] = useDeviceRegistration();
  const sendCode = useSendPhoneCode();
  const reportFailure = useReportFailure();

  const resend = async () => {
    const [failure, mailStatus] = await toResult(sendVerificationEmail());
    if (mailStatus === 'open') setError(mailMaybeSentText());
    if (failure) reportFailure(failure);
  };

  return (
    <>
      <p>{t('PinLogin.Stepemail_not_verifiedDescription')}</p>
      <FlatButton variant="contained" fullWidth onClick={() => sendCode(phone)}>
        {t('PinLogin.emailNotVerifiedTryAgain')}
      </FlatButton>
      <FlatButton fullWidth onClick={resend}>
        {t('PinLogin.emailNotVerifiedResend')}
      </FlatButton>
    </>
  );
}
