import { address } from '@/lib/address';
import { fetchUms } from '@/services/fetchers';

export const isDeviceRegistered = (uuid: string): Promise<boolean> =>
  fetchUms<boolean>(address`/device/isDeviceRegistered?uuid=${uuid}`);
