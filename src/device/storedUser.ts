import { JsonStorage } from './jsonStorage';
import { pageStorage } from './pageStorage';

export const STORED_USER_KEY = 'UserStore';

interface StoredUser {
  lang?: unknown;
}

/** The user whose data was stored last, or undefined for guests. */
export async function readStoredUser(): Promise<StoredUser | undefined> {
  const storedData = await JsonStorage.get<{ user?: StoredUser }>(STORED_USER_KEY).catch(() => undefined);
  return storedData?.user ?? undefined;
}

/**
 * Synchronous, for code that runs before the app has loaded. Only finds the user in browsers, not on phones.
 */
export function readStoredUserSync(): StoredUser | undefined {
  try {
    const { user } = JSON.parse(pageStorage.get(`CapacitorStorage.${STORED_USER_KEY}`) ?? '{}');
    return user ?? undefined;
  } catch {
    return undefined;
  }
}
