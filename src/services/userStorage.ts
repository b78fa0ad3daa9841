import { pageStorage } from '@/device/pageStorage';
import { session, subjectOf } from './session';

const PREFIX = 'user:';

const prefixOf = (user: string): string => `${PREFIX}${user}:`;

/** A user whom the token doesn't name can't be told from the next one, so nothing is kept. */
function keyOf(name: string): string | undefined {
  const user = subjectOf(session.token);
  return user && prefixOf(user) + name;
}

function removeAll(isDue: (key: string) => boolean): void {
  for (const key of pageStorage.keys()) if (key.startsWith(PREFIX) && isDue(key)) pageStorage.remove(key);
}

/**
 * What the device keeps for the user who is signed in, such as words that are typed and not sent. It is there again after a
 * reload, and after a session that has expired. It goes when the user signs out, whether or not the code that has kept it is
 * loaded by then, and when somebody else signs in.
 */
export const userStorage = {
  get(name: string): string | null {
    const key = keyOf(name);
    return key ? pageStorage.get(key) : null;
  },

  set(name: string, value: string): void {
    const key = keyOf(name);
    if (key) pageStorage.set(key, value);
  },

  /** Calls back when there may be something else: another user, or words from another tab. */
  onChange(name: string, listener: () => void): void {
    session.onChange(listener);
    window.addEventListener('storage', ({ key }) => {
      if (key === keyOf(name)) listener();
    });
  },

  /** Somebody signs in: what others have left is none of their business. */
  keepOwn(): void {
    const own = prefixOf(subjectOf(session.token) ?? '');
    removeAll((key) => !key.startsWith(own));
  },

  /** Somebody signs out. */
  clear(): void {
    removeAll(() => true);
  },
};
