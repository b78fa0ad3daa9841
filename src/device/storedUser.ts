import { pageStorage } from './pageStorage';

export const STORED_USER = 'UserStore';

/**
 * User stored when the app last started, or undefined for guests. Synchronous, for code that runs before the
 * app has loaded.
 */
export function storedUser(): { lang?: unknown } | undefined {
  try {
    const { user } = JSON.parse(pageStorage.get(`CapacitorStorage.${STORED_USER}`) ?? '{}');
    return user ?? undefined;
  } catch {
    return undefined;
  }
}
