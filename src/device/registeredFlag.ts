import { JsonStorage } from './jsonStorage';
import { readFlag } from './readFlag';

const KEY = 'isDeviceRegistered';

/** Whether this phone asks for the PIN once its user has signed out. */
export const registeredFlag = {
  read: () => readFlag(KEY),
  store: (isRegistered: boolean) => JsonStorage.set(KEY, isRegistered),
  remove: () => JsonStorage.remove(KEY),
};
