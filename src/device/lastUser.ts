import { JsonStorage } from './jsonStorage';

const KEY = 'lastUserInfo';

/** No more than what the PIN log-in greets its user with: it outlives the sign-out. */
interface LastUser {
  id: number;
  name: string | null;
  surname: string | null;
  image: string | null;
}

/** Who has used the app on this device last. */
export const lastUser = {
  /** Unreadable means nobody. */
  read: (): Promise<LastUser | null> => JsonStorage.get<LastUser>(KEY).catch(() => null),
  store: (user: LastUser): Promise<void> => JsonStorage.set(KEY, user),
  forget: (): Promise<void> => JsonStorage.remove(KEY),
};
