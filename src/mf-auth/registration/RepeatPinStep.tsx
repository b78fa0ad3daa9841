import { useState } from 'react';
import { useAction } from '@/kit/buttons/useAction';
import { CODE_LENGTH } from '@/kit/fields/PinSlots';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { JobQueue } from '@/lib/JobQueue';
import { toResult } from '@/services/AppError';
import { sendWithRetry } from '@/services/idempotency';
import { postUms } from '../postUms';
import { useDeviceInfo } from '../useDeviceInfo';
import { useReportFailure } from '../useReportFailure';
import { useTexts } from '../useTexts';
import { useDeviceRegistration } from './DeviceRegistrationContext';
import { PinForm } from './PinForm';

/** Sends one registration after the other, because the service keeps the PIN that it receives last. */
const registrationQueue = new JobQueue();

export function RepeatPinStep() {
  const { t } = useTexts();
  const { setError } = useMicroFrontend();
  const { uuid, name, model, osVersion } = useDeviceInfo();
  const [{ pinCode }, { move, attempt }] = useDeviceRegistration();
  const reportFailure = useReportFailure();
  const [pin, setPin] = useState('');

  const { run: register, isBusy } = useAction(async () => {
    setError('');
    const isCurrent = attempt();
    const device = { uuid, platform: 'MOBILE', platformVersion: osVersion, model, name: name || model };
    const [failure, response] = await toResult(
      registrationQueue.add(
        () =>
          isCurrent() &&
          sendWithRetry(() => postUms('/device/registerDevice', { ...device, loginCode: pinCode })),
      ),
    );
    if (!isCurrent()) return undefined;
    const result = JSON.stringify(response) ?? '';
    if (result.includes('SUCCESS')) return move({ step: 6 });
    setPin('');
    if (result.includes('ALREADY_REGISTERED')) return setError(t('PinLogin.alreadyRegistered'));
    return reportFailure(failure);
  });

  const change = (newPin: string) => {
    setPin(newPin);
    if (newPin.length < CODE_LENGTH) return;
    if (newPin === pinCode) {
      void register();
    } else {
      setError(t('PinLogin.repeatPinError'));
      move({ step: 4 });
    }
  };

  return <PinForm title={t('PinLogin.repeatPin')} value={pin} onChange={change} isInert={isBusy} />;
}
