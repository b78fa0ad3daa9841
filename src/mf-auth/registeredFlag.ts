import { JsonStorage } from '@/device/jsonStorage';
import { readFlag } from '@/device/readFlag';

const KEY = 'isDeviceRegistered';

/** Whether this phone asks for the PIN once its user has signed out. The host reads it too. */
export const registeredFlag = {
  read: () => readFlag(KEY),
  store: (isRegistered: boolean) => JsonStorage.set(KEY, String(isRegistered)),
  remove: () => JsonStorage.remove(KEY),
};
