import { pageStorage } from './pageStorage';

/** What the last start of a signed-in user has left on the device: nothing for guests. Readable before the app's code is there. */
export function storedUser(): { lang?: unknown } | undefined {
  try {
    const { user } = JSON.parse(pageStorage.get('CapacitorStorage.UserStore') ?? '{}');
    return user ?? undefined;
  } catch {
    return undefined;
  }
}
