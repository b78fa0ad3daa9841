import { SecureStorage } from './secureStorage';

const KEY = 'biometricLogin';

interface Credentials {
  userId: string;
  pin: string;
}

/** PIN for the biometric login, stored only in the phone's keychain. */
export const biometricLogin = {
  /** Returns undefined if there is no PIN, or if it belongs to another user. */
  async readPin(userId: string): Promise<string | undefined> {
    try {
      const { value } = await SecureStorage.get({ key: KEY });
      const storedCredentials: Partial<Credentials> = JSON.parse(value);
      return storedCredentials.userId === userId ? storedCredentials.pin : undefined;
    } catch {
      return undefined;
    }
  },

  async store(credentials: Credentials): Promise<void> {
    await SecureStorage.set({ key: KEY, value: JSON.stringify(credentials) });
  },

  /** Does nothing if the PIN belongs to another user. */
  async forget(userId: string): Promise<void> {
    if ((await biometricLogin.readPin(userId)) !== undefined) await SecureStorage.remove({ key: KEY });
  },
};
