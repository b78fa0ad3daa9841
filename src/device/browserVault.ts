import { openDatabase, requestResult } from './openDatabase';

const KEY_ID = 'key';

interface SealedText {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const table = openDatabase('mivelo-vault', ['keys', 'entries']);

/** Returns undefined if there is no key, or if the browser has lost it and returns another object. */
async function readKey(keys: IDBObjectStore): Promise<CryptoKey | undefined> {
  const stored = await requestResult<unknown>(keys.get(KEY_ID));
  return stored instanceof CryptoKey ? stored : undefined;
}

async function getOrCreateKey(): Promise<CryptoKey> {
  const existing = await readKey(await table('keys', 'readonly'));
  if (existing) return existing;
  const created = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have stored a key meanwhile: the first one wins.
  const keys = await table('keys', 'readwrite');
  const first = await readKey(keys);
  if (!first) await requestResult(keys.put(created, KEY_ID));
  return first ?? created;
}

/**
 * Storage for secrets in browsers. Values are encrypted with a key that can't be exported; both are in
 * IndexedDB. This protects against a dump of the storage, but not against a copy of the whole browser
 * profile.
 */
export const browserVault = {
  async get(name: string): Promise<string | undefined> {
    const sealed = await requestResult<SealedText | undefined>(
      (await table('entries', 'readonly')).get(name),
    );
    if (!sealed) return undefined;
    const plain = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: sealed.iv },
      await getOrCreateKey(),
      sealed.data,
    );
    return new TextDecoder().decode(plain);
  },

  async set(name: string, text: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await getOrCreateKey(),
      new TextEncoder().encode(text),
    );
    await requestResult((await table('entries', 'readwrite')).put({ iv, data } satisfies SealedText, name));
  },

  async remove(name: string): Promise<void> {
    await requestResult((await table('entries', 'readwrite')).delete(name));
  },
};
