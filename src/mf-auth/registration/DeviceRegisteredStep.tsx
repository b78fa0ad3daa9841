import { registeredFlag } from '@/device/registeredFlag';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { useTexts } from '../useTexts';
import { Advantage } from './Advantage';
import { useDeviceRegistration } from './DeviceRegistrationContext';

/** The service knows the phone already; only the phone had forgotten. */
export function DeviceRegisteredStep() {
  const { t } = useTexts();
  const navigateToUrl = useNavigateToUrl();
  const [{ userId }] = useDeviceRegistration();

  const finish = async () => {
    await registeredFlag.store(true, userId);
    navigateToUrl('/');
  };

  return (
    <Advantage label={t('PinLogin.continueToYourSpace')} onClick={finish}>
      {t('PinLogin.deviceRegisteredMessage')}
    </Advantage>
  );
}
