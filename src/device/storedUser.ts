import { pageStorage } from './pageStorage';

/** Under this name `JsonStorage` has the signed-in user's record. */
export const STORED_USER = 'UserStore';

/** What the last start of a signed-in user has left on the device: nothing for guests. Readable before the app's code is there. */
export function storedUser(): { lang?: unknown } | undefined {
  try {
    const { user } = JSON.parse(pageStorage.get(`CapacitorStorage.${STORED_USER}`) ?? '{}');
    return user ?? undefined;
  } catch {
    return undefined;
  }
}
