import { registeredFlag } from '@/device/registeredFlag';
import { useTexts } from '../useTexts';
import { Advantage } from './Advantage';
import { useLeaveRegistration } from './useLeaveRegistration';

/** Shown if the service has already registered this device, but the flag on the device is missing. */
export function DeviceRegisteredStep() {
  const { t } = useTexts();
  const leave = useLeaveRegistration();

  const finish = async () => {
    await registeredFlag.store(true);
    leave();
  };

  return (
    <Advantage label={t('PinLogin.continueToYourSpace')} onClick={finish}>
      {t('PinLogin.deviceRegisteredMessage')}
    </Advantage>
  );
}
