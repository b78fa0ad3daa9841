import { pageStorage } from '@/device/pageStorage';
import { session, subjectOf } from './session';

const PREFIX = 'user:';

const prefixOf = (user: string): string => `${PREFIX}${user}:`;

/**
 * Returns undefined if the token has no user id. Nothing is stored then, because the next user would see it.
 */
function keyOf(name: string): string | undefined {
  const user = subjectOf(session.token);
  return user && prefixOf(user) + name;
}

function removeAll(shouldRemove: (key: string) => boolean): void {
  for (const key of pageStorage.keys())
    if (key.startsWith(PREFIX) && shouldRemove(key)) pageStorage.remove(key);
}

/**
 * Storage for the signed-in user's data, such as drafts. It survives reloads and expired sessions. It is
 * cleared when the user signs out or another user signs in.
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

  /** Calls back when the value may have changed: after a sign-in or sign-out, or in another tab. */
  onChange(name: string, listener: () => void): void {
    session.onChange(listener);
    window.addEventListener('storage', ({ key }) => {
      if (key === keyOf(name)) listener();
    });
  },

  /** Removes the data of other users. Called at sign-in. */
  keepOwn(): void {
    const userPrefix = prefixOf(subjectOf(session.token) ?? '');
    removeAll((key) => !key.startsWith(userPrefix));
  },

  clear(): void {
    removeAll(() => true);
  },
};
