import { browserVault } from './browserVault';
import { isNative } from './platform';

interface Keychain {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/**
 * Browsers and the simulated phone have no keychain, and use `browserVault`. Returns the module instead of the
 * plugin. The plugin is a proxy that has any method, even `then`, so a promise of it would never resolve.
 */
async function loadKeychain(): Promise<{ SecureStorage?: Keychain }> {
  if (!isNative() || 'CapacitorCustomPlatform' in window) return {};
  const { SecureStorage: plugin, KeychainAccess } = await import('@aparajita/capacitor-secure-storage');
  // A push message can start the app while the iPhone is locked. By default, entries are unreadable then.
  await plugin.setDefaultKeychainAccess(KeychainAccess.afterFirstUnlock);
  return { SecureStorage: plugin };
}

/** Storage for secrets. Never store tokens or other credentials anywhere else. */
export const SecureStorage = {
  /** Rejects if nothing is stored under the key. */
  async get({ key }: { key: string }): Promise<{ value: string }> {
    const { SecureStorage: plugin } = await loadKeychain();
    const value = plugin ? await plugin.getItem(key) : await browserVault.get(key);
    if (value === null || value === undefined) throw new Error(`No secure storage entry "${key}"`);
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
