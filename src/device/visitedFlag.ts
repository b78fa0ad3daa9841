import { JsonStorage } from './jsonStorage';
import { readFlag } from './readFlag';

const KEY = '__LoggedInAtLeastOnce';

/** Whether anyone has ever logged in on this device. Set at the first log-in, not at a visit. */
export const visitedFlag = {
  read: (): Promise<boolean> => readFlag(KEY),
  /** False if it can't be read. */
  isMissing: async (): Promise<boolean> => (await JsonStorage.get(KEY).catch(() => true)) === null,
  store: (): Promise<void> => JsonStorage.set(KEY, true),
};
