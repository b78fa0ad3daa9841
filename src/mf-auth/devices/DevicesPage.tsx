import { useTranslation } from '@/services/translation/useTranslation';
import { AccountPage } from '../AccountPage';
import { DevicesList } from './DevicesList';

export default function DevicesPage() {
  const { t } = useTranslation();
  return (
    <AccountPage title={t('Devices.title')}>
      <DevicesList />
    </AccountPage>
  );
}
