import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { useTranslation } from '@/services/translation/useTranslation';
import { registeredFlag } from '../registeredFlag';
import { Advantage } from './Advantage';

/** The service knows the phone already; only the phone had forgotten. */
export function DeviceRegisteredStep() {
  const { t } = useTranslation();
  const navigateToUrl = useNavigateToUrl();

  const finish = async () => {
    await registeredFlag.store(true);
    navigateToUrl('/v2');
  };

  return (
    <Advantage label={t('PinLogin.continueToYourSpace')} onClick={finish}>
      {t('PinLogin.deviceRegisteredMessage')}
    </Advantage>
  );
}
