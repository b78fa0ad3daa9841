import { browserVault } from './browserVault';

interface Keychain {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** The phone's keychain is reached over the native bridge; without one the browser's own vault serves. */
function hasNativeBridge(): boolean {
  return (
    'androidBridge' in window ||
    ('webkit' in window && 'bridge' in (Object(window.webkit).messageHandlers ?? {}))
  );
}

let keychain: Promise<Keychain | undefined> | undefined;

function openKeychain(): Promise<Keychain | undefined> {
  keychain ??= hasNativeBridge()
    ? import('@aparajita/capacitor-secure-storage').then(({ SecureStorage: plugin }) => plugin)
    : Promise.resolve(undefined);
  return keychain;
}

/** The device's store for secrets. Nothing that lets somebody act as the user is kept anywhere else. */
export const SecureStorage = {
  /** Fails when nothing is stored under the key. */
  async get({ key }: { key: string }): Promise<{ value: string }> {
    const plugin = await openKeychain();
    const value = plugin ? await plugin.getItem(key) : await browserVault.get(key);
    if (value === null || value === undefined) throw new Error(`Nothing is stored securely as "${key}"`);
    return { value };
  },

  async set({ key, value }: { key: string; value: string }): Promise<void> {
    const plugin = await openKeychain();
    await (plugin ? plugin.setItem(key, value) : browserVault.set(key, value));
  },

  async remove({ key }: { key: string }): Promise<void> {
    const plugin = await openKeychain();
    await (plugin ? plugin.removeItem(key) : browserVault.remove(key));
  },
};
