import { address } from '@/lib/address';
import { fetchUms } from '@/services/fetchers';

/** Whether the user can log in on this device by PIN. Fails when the service doesn't say. */
export const isDeviceRegistered = (uuid: string): Promise<boolean> =>
  fetchUms<boolean>(address`/device/isDeviceRegistered?uuid=${uuid}`);
