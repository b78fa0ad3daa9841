import { useState } from 'react';
import { useAction } from '@/kit/buttons/useAction';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { toResult } from '@/services/AppError';
import { CODE_LENGTH } from '../parts/PinSlots';
import { postUms } from '../postUms';
import { useDeviceInfo } from '../useDeviceInfo';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { useDeviceRegistration } from './DeviceRegistrationContext';
import { PinForm } from './PinForm';

/** The same PIN entered twice registers the phone. */
export function RepeatPinStep() {
  const { t } = useTexts();
  const { setError } = useMicroFrontend();
  const { uuid, name, model, osVersion } = useDeviceInfo();
  const [{ pinCode }, move] = useDeviceRegistration();
  const reportFailure = useReportFailure();
  const [pin, setPin] = useState('');

  const { run: register, isBusy } = useAction(async () => {
    setError('');
    const [failure, reply] = await toResult(
      postUms('/device/registerDevice', {
        uuid,
        platform: 'MOBILE',
        platformVersion: osVersion,
        model,
        name: name || model,
        loginCode: pinCode,
      }),
    );
    const answer = JSON.stringify(reply) ?? '';
    // Whoever has gone back meanwhile chooses another PIN.
    if (answer.includes('SUCCESS')) return move(({ step }) => (step === 5 ? { step: 6 } : {}));
    setPin('');
    if (answer.includes('ALREADY_REGISTERED')) return setError(t('PinLogin.alreadyRegistered'));
    return reportFailure(failure);
  });

  const change = (next: string) => {
    setPin(next);
    if (next.length < CODE_LENGTH) return;
    if (next === pinCode) {
      void register();
    } else {
      setError(t('PinLogin.repeatPinError'));
      move({ step: 4 });
    }
  };

  return <PinForm title={t('PinLogin.repeatPin')} value={pin} onChange={change} isInert={isBusy} />;
}
