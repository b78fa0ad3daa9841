import { SecureStorage } from './secureStorage';
import { tabStorage } from './tabStorage';

/**
 * Secret of this tab that survives a reload, and a redirect to a sign-in provider. The value is in
 * `SecureStorage`; `idStorage` only contains its id, under `key`. `index.html` checks for these keys, too.
 */
export function tabSecret<Value>(key: 'invitation' | 'link', idStorage = tabStorage) {
  const warn = (failure: unknown) => console.warn(`"${key}" lasts as long as the page`, failure);

  return {
    async keep(value: Value): Promise<void> {
      const id = crypto.randomUUID();
      idStorage.set(key, id);
      await SecureStorage.set({ key, value: JSON.stringify({ id, value }) }).catch(warn);
    },

    async read(): Promise<Value | undefined> {
      const storedId = idStorage.get(key);
      if (!storedId) return undefined;
      try {
        const { id, value } = JSON.parse((await SecureStorage.get({ key })).value);
        return id === storedId ? value : undefined;
      } catch (failure) {
        warn(failure);
        return undefined;
      }
    },

    async forget(): Promise<void> {
      if (!idStorage.get(key)) return;
      idStorage.remove(key);
      await SecureStorage.remove({ key }).catch(warn);
    },
  };
}
