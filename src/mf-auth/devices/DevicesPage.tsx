import { TitledPage } from '@/kit/page/TitledPage';
import { useTexts } from '../useTexts';
import { DevicesList } from './DevicesList';
import { DevicesListSkeleton } from './DevicesListSkeleton';

export default function DevicesPage() {
  const { t } = useTexts();
  return (
    <TitledPage title={t('Devices.title')} fallback={<DevicesListSkeleton />}>
      <DevicesList />
    </TitledPage>
  );
}
