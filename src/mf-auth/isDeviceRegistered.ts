import { urlPath } from '@/lib/urls';
import { fetchUms } from '@/services/fetchers';

export const isDeviceRegistered = (uuid: string): Promise<boolean> =>
  fetchUms<boolean>(urlPath`/device/isDeviceRegistered?uuid=${uuid}`);
