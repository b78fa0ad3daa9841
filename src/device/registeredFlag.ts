import { JsonStorage } from './jsonStorage';
import { lastUser } from './lastUser';
import { readFlag } from './readFlag';

const KEY = 'isDeviceRegistered';
const OWNER_KEY = 'deviceOwner';

/** Whether this phone asks for the PIN once its user has signed out. */
export const registeredFlag = {
  /** Not when somebody else has used the phone last, who never chose that PIN. */
  async read(): Promise<boolean> {
    if (!(await readFlag(KEY))) return false;
    const user = await lastUser.read();
    return !user?.id || registeredFlag.isOwner(user.id);
  },

  /** Phones that were registered before owners were stored are anybody's. */
  async isOwner(userId: unknown): Promise<boolean> {
    const owner = await JsonStorage.get(OWNER_KEY).catch(() => null);
    return owner === null || String(owner) === String(userId);
  },

  async store(isRegistered: boolean, owner?: number | null): Promise<void> {
    await (owner && isRegistered ? JsonStorage.set(OWNER_KEY, owner) : JsonStorage.remove(OWNER_KEY));
    await JsonStorage.set(KEY, isRegistered);
  },

  async remove(): Promise<void> {
    await Promise.all([JsonStorage.remove(KEY), JsonStorage.remove(OWNER_KEY)]);
  },
};
