import { isNative } from './platform';

interface KeyValueStore {
  get: (key: string) => Promise<string | null | undefined>;
  set: (key: string, value: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
}

const prefixedKey = (key: string) => `CapacitorStorage.${key}`;

/** Storage in browsers, with the same keys that Capacitor's preferences plugin uses. */
const browserStore: KeyValueStore = {
  get: async (key) => localStorage.getItem(prefixedKey(key)),
  set: async (key, value) => localStorage.setItem(prefixedKey(key), value),
  remove: async (key) => localStorage.removeItem(prefixedKey(key)),
};

const load = () => import('@capacitor/preferences');

const phoneStore: KeyValueStore = {
  get: async (key) => (await (await load()).Preferences.get({ key })).value,
  set: async (key, value) => (await load()).Preferences.set({ key, value }),
  remove: async (key) => (await load()).Preferences.remove({ key }),
};

const store = () => (isNative() ? phoneStore : browserStore);

/** Persistent storage for JSON values. They are also kept after a sign-out, unless removed. */
export const JsonStorage = {
  async set(key: string, value: unknown): Promise<void> {
    await store().set(key, JSON.stringify(value));
  },

  /** Returns null if nothing is stored. Rejects if the stored text is not JSON. */
  async get<T = unknown>(key: string): Promise<T | null> {
    const value = await store().get(key);
    return value && value !== 'undefined' ? JSON.parse(value) : null;
  },

  async remove(key: string): Promise<void> {
    await store().remove(key);
  },
};
