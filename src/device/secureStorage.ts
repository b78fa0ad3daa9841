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

/**
 * Gives the module, never the plugin by itself: that one answers to every name, `then` among them, so a promise would
 * take it for another promise and wait for it for good.
 */
async function loadKeychain(): Promise<{ SecureStorage?: Keychain }> {
  return hasNativeBridge() ? import('@aparajita/capacitor-secure-storage') : {};
}

/** The device's store for secrets. Nothing that lets somebody act as the user is kept anywhere else. */
export const SecureStorage = {
  /** Fails when nothing is stored under the key. */
  async get({ key }: { key: string }): Promise<{ value: string }> {
    const { SecureStorage: plugin } = await loadKeychain();
    const value = plugin ? await plugin.getItem(key) : await browserVault.get(key);
    if (value === null || value === undefined) throw new Error(`Nothing is stored securely as "${key}"`);
    return { value };
  },

  async set({ key, value }: { key: string; value: string }): Promise<void> {
    const { SecureStorage: plugin } = await loadKeychain();
    await (plugin ? plugin.setItem(key, value) : browserVault.set(key, value));
  },

  async remove({ key }: { key: string }): Promise<void> {
    const { SecureStorage: plugin } = await loadKeychain();
    await (plugin ? plugin.removeItem(key) : browserVault.remove(key));
  },
};
