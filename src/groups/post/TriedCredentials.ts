import { SecureStorage } from '@/device/secureStorage';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { digest } from '@/lib/digest';
import { UserStore } from '@/stores/UserStore';
import type { GroupId } from './fetchGroup';

const KEY = 'triedCredentials';

interface Tried {
  userId: number | null;
  /** Digests, by group. */
  versions: Record<string, string>;
}

const versionOf = (item: object) => digest(JSON.stringify(item));

/**
 * Which credentials of each group the member was shown or has copied last. People leave the app to try them, and phones may
 * end it meanwhile.
 */
export const TriedCredentials = createStore(
  class TriedCredentials extends SimpleStore {
    /** A browser may keep nothing. */
    #known: Tried | undefined;

    override factory() {
      this.#known = undefined;
    }

    async #read(): Promise<Tried> {
      if (this.#known) return this.#known;
      const userId = UserStore.user.id ?? null;
      const stored = await SecureStorage.get({ key: KEY }).then(
        ({ value }): Tried => JSON.parse(value),
        () => undefined,
      );
      this.#known ??= stored?.userId === userId ? stored : { userId, versions: {} };
      return this.#known;
    }

    async compare(group: GroupId | '', item: object): Promise<'same' | 'changed' | 'untried'> {
      const tried = (await this.#read()).versions[group];
      if (!tried) return 'untried';
      return tried === (await versionOf(item)) ? 'same' : 'changed';
    }

    async keep(group: GroupId | '', item: object): Promise<void> {
      const [tried, version] = await Promise.all([this.#read(), versionOf(item)]);
      tried.versions[group] = version;
      await SecureStorage.set({ key: KEY, value: JSON.stringify(tried) }).catch(console.warn);
    }
  },
);
