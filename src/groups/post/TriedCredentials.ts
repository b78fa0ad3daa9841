import { SecureStorage } from '@/device/secureStorage';
import { createStore } from '@/lib/BaseStore';
import { digest } from '@/lib/digest';
import { KeptByGroup } from '../KeptByGroup';
import type { GroupId } from './fetchGroup';

const KEY = 'tried-credentials';

/** Goes into each digest, and lies where secrets do: without it nobody finds a weak password by trying. */
async function readSalt(): Promise<string> {
  const stored = await SecureStorage.get({ key: KEY }).catch(() => undefined);
  if (stored) return stored.value;
  const fresh = crypto.randomUUID();
  await SecureStorage.set({ key: KEY, value: fresh }).catch(console.warn);
  return fresh;
}

/**
 * Which credentials of each group the member was shown or has copied last, as digests. People leave the app to try them, and
 * phones may end it meanwhile.
 */
export const TriedCredentials = createStore(
  class TriedCredentials extends KeptByGroup<string> {
    #salt: Promise<string> | undefined;

    async compare(group: GroupId, item: object): Promise<'same' | 'changed' | 'untried'> {
      const tried = this.of(group);
      if (!tried) return 'untried';
      return tried === (await this.#versionOf(item)) ? 'same' : 'changed';
    }

    async keep(group: GroupId, item: object): Promise<void> {
      const version = await this.#versionOf(item);
      this.change(group, () => version);
    }

    async #versionOf(item: object): Promise<string> {
      this.#salt ??= readSalt();
      return digest((await this.#salt) + JSON.stringify(item));
    }
  },
  KEY,
);
