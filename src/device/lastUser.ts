import { JsonStorage } from './jsonStorage';

const KEY = 'lastUserInfo';

/** Data shown by the PIN login. Keep it minimal, because it stays on the device after a sign-out. */
interface LastUser {
  id: number;
  name: string | null;
  surname: string | null;
  image: string | null;
}

export const lastUser = {
  read: (): Promise<LastUser | null> => JsonStorage.get<LastUser>(KEY).catch(() => null),
  store: (user: LastUser): Promise<void> => JsonStorage.set(KEY, user),
  forget: (): Promise<void> => JsonStorage.remove(KEY),
};
