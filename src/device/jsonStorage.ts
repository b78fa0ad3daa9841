import { Preferences } from '@capacitor/preferences';

/** JSON values in the device's key-value preferences. They outlive the app and, unless removed, a sign-out. */
export const JsonStorage = {
  async set(key: string, value: unknown): Promise<void> {
    await Preferences.set({ key, value: JSON.stringify(value) });
  },

  /** Null when nothing usable is stored; fails when the stored text is not JSON. */
  async get<T = unknown>(key: string): Promise<T | null> {
    const { value } = await Preferences.get({ key });
    return value === null || value === undefined || value === '' || value === 'undefined'
      ? null
      : JSON.parse(value);
  },

  async remove(key: string): Promise<void> {
    await Preferences.remove({ key });
  },
};
