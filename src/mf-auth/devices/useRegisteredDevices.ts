import useSWR from 'swr';
import { address } from '@/lib/address';
import { fetchUms } from '@/services/fetchers';
import { useDeviceInfo } from '../useDeviceInfo';
import { devicesCache } from './devicesCache';
import type { RegisteredDevice } from './RegisteredDevice';

/** The user's registered devices, and the way to put a changed list in their place until the service has told its own. */
export function useRegisteredDevices() {
  const { uuid } = useDeviceInfo();
  const { data, mutate } = useSWR<RegisteredDevice[], Error, typeof devicesCache>(
    address`/device/getRegisteredDevices?loggedUuid=${uuid}`,
    fetchUms,
    devicesCache,
  );
  const devices = data.filter(({ status }) => status !== 'PENDING_VERIFICATION');
  return { devices, replace: (changed: RegisteredDevice[]) => void mutate(changed) };
}
