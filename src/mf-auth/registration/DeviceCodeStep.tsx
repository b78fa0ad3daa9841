import { useState } from 'react';
import { biometricLogin } from '@/device/biometricLogin';
import { lastUser } from '@/device/lastUser';
import { registeredFlag } from '@/device/registeredFlag';
import { ResendLink } from '@/kit/buttons/ResendLink';
import { urlPath } from '@/lib/urls';
import { toResult } from '@/services/AppError';
import { confirmChange } from '@/services/confirmChange';
import { invalidate } from '@/services/sharedCache';
import { isDeviceRegistered } from '../isDeviceRegistered';
import { postUms } from '../postUms';
import { useDeviceInfo } from '../useDeviceInfo';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { CodeForm } from './CodeForm';
import { SuccessDialog } from './SuccessDialog';
import { useLeaveRegistration } from './useLeaveRegistration';

/** Completes the registration with the code sent by SMS. */
export function DeviceCodeStep() {
  const { t } = useTexts();
  const leave = useLeaveRegistration();
  const { uuid } = useDeviceInfo();
  const reportFailure = useReportFailure();
  const [isVerified, setVerified] = useState(false);

  const verify = async (code: string) => {
    const [failure] = await toResult(
      confirmChange(postUms('/device/verifyDevice', { code, uuid }), () => isDeviceRegistered(uuid)),
    );
    if (failure) return reportFailure(failure);
    invalidate('/device/getRegisteredDevices');
    setVerified(true);
    const user = await lastUser.read();
    // Deletes the PIN stored for biometric login, since it belongs to an earlier registration.
    await Promise.all([registeredFlag.store(true), biometricLogin.forget(String(user?.id))]);
  };

  const resend = async () => {
    const [failure] = await toResult(postUms(urlPath`/device/resendVerificationCode/${uuid}`));
    if (failure) reportFailure(failure);
  };

  return (
    <>
      <CodeForm label={t('PinLogin.verify')} onSubmit={verify} hasLetters>
        <ResendLink time={60} onClick={resend}>
          {t('PinLogin.resendCode')}
        </ResendLink>
      </CodeForm>
      <SuccessDialog
        open={isVerified}
        title={t('PinLogin.deviceRegistered')}
        label={t('PinLogin.continueToYourSpace')}
        onClose={leave}
      >
        <p>{t('PinLogin.deviceRegisteredMessage')}</p>
      </SuccessDialog>
    </>
  );
}
