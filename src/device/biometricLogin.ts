import { SecureStorage } from './secureStorage';

const KEY = 'biometricLogin';

interface Credentials {
  userId: string;
  pin: string;
}

/** The PIN of the user who logs in by finger or face. It lies in the phone's keychain and nowhere else. */
export const biometricLogin = {
  /** Nothing when the user has none, or another user has. */
  async readPin(userId: string): Promise<string | undefined> {
    try {
      const { value } = await SecureStorage.get({ key: KEY });
      const stored: Partial<Credentials> = JSON.parse(value);
      return stored.userId === userId ? stored.pin : undefined;
    } catch {
      return undefined;
    }
  },

  async store(credentials: Credentials): Promise<void> {
    await SecureStorage.set({ key: KEY, value: JSON.stringify(credentials) });
  },

  /** Whose finger it is when it's another user's is none of this one's business. */
  async forget(userId: string): Promise<void> {
    if ((await biometricLogin.readPin(userId)) !== undefined) await SecureStorage.remove({ key: KEY });
  },
};
