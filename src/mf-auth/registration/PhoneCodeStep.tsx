import { useState } from 'react';
import { ResendLink } from '@/kit/buttons/ResendLink';
import { toResult } from '@/services/AppError';
import { confirmPhone } from '@/services/phoneNumber';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { CodeForm } from './CodeForm';
import { useDeviceRegistration } from './DeviceRegistrationContext';
import { SuccessDialog } from './SuccessDialog';

export function PhoneCodeStep() {
  const { t } = useTexts();
  const [{ phone }, { move, attempt }] = useDeviceRegistration();
  const reportFailure = useReportFailure();
  const [isVerified, setVerified] = useState(false);

  const verify = async (code: string) => {
    const isCurrent = attempt();
    const [failure] = await toResult(confirmPhone(phone, code));
    if (!isCurrent()) return undefined;
    return failure ? reportFailure(failure) : setVerified(true);
  };

  return (
    <>
      <CodeForm label={t('PinLogin.Continue')} onSubmit={verify} readsMessages>
        <ResendLink time={60} onClick={() => move({ step: 2 })}>
          {t('PinLogin.goBackAndResendCode')}
        </ResendLink>
      </CodeForm>
      <SuccessDialog
        open={isVerified}
        title={t('PinLogin.phoneNumberAdded')}
        label={t('PinLogin.Continue')}
        onClose={() => move({ step: 4 })}
      />
    </>
  );
}
