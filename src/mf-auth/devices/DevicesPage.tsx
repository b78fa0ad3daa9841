import { AccountPage } from '../AccountPage';
import { useTexts } from '../useTexts';
import { DevicesList } from './DevicesList';

export default function DevicesPage() {
  const { t } = useTexts();
  return (
    <AccountPage title={t('Devices.title')}>
      <DevicesList />
    </AccountPage>
  );
}
