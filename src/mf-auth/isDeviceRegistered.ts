import { urlPath } from '@/lib/address';
import { fetchUms } from '@/services/fetchers';

export const isDeviceRegistered = (uuid: string): Promise<boolean> =>
  fetchUms<boolean>(urlPath`/device/isDeviceRegistered?uuid=${uuid}`);
