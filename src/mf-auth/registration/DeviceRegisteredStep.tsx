import { registeredFlag } from '@/device/registeredFlag';
import { useTexts } from '../useTexts';
import { Advantage } from './Advantage';
import { useLeaveRegistration } from './useLeaveRegistration';

/** The service knows the phone already; only the phone had forgotten. */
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
