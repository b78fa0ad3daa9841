import { address } from '@/lib/address';
import { fetchUms } from '@/services/fetchers';

/** Whether the user can log in with a PIN on this device. */
export const isDeviceRegistered = (uuid: string): Promise<boolean> =>
  fetchUms<boolean>(address`/device/isDeviceRegistered?uuid=${uuid}`);
