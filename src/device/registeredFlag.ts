import { JsonStorage } from './jsonStorage';
import { readFlag } from './readFlag';

const KEY = 'isDeviceRegistered';

/** Whether this phone shows the PIN login after a sign-out. */
export const registeredFlag = {
  read: (): Promise<boolean> => readFlag(KEY),
  store: (isRegistered: boolean): Promise<void> => JsonStorage.set(KEY, isRegistered),
  remove: (): Promise<void> => JsonStorage.remove(KEY),
};
