import { openDatabase, requestResult } from './openDatabase';

const KEY_ID = 'key';

interface SealedText {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const openTable = openDatabase('mivelo-vault', ['keys', 'entries']);

/** Returns undefined if there is no key, or if the browser has lost it and returns another object. */
async function readKey(keys: IDBObjectStore): Promise<CryptoKey | undefined> {
  const storedKey = await requestResult<unknown>(keys.get(KEY_ID));
  return storedKey instanceof CryptoKey ? storedKey : undefined;
}

async function getOrCreateKey(): Promise<CryptoKey> {
  const existing = await readKey(await openTable('keys', 'readonly'));
  if (existing) return existing;
  const newKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have stored a key meanwhile: the first one wins.
  const keys = await openTable('keys', 'readwrite');
  const firstKey = await readKey(keys);
  if (!firstKey) await requestResult(keys.put(newKey, KEY_ID));
  return firstKey ?? newKey;
}

/**
 * Storage for secrets in browsers. Values are encrypted with a key that can't be exported; both are in
 * IndexedDB. This protects against a dump of the storage, but not against a copy of the whole browser
 * profile.
 */
export const browserVault = {
  async get(name: string): Promise<string | undefined> {
    const sealedText = await requestResult<SealedText | undefined>(
      (await openTable('entries', 'readonly')).get(name),
    );
    if (!sealedText) return undefined;
    const textBytes = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: sealedText.iv },
      await getOrCreateKey(),
      sealedText.data,
    );
    return new TextDecoder().decode(textBytes);
  },

  async set(name: string, text: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await getOrCreateKey(),
      new TextEncoder().encode(text),
    );
    await requestResult(
      (await openTable('entries', 'readwrite')).put({ iv, data } satisfies SealedText, name),
    );
  },

  async remove(name: string): Promise<void> {
    await requestResult((await openTable('entries', 'readwrite')).delete(name));
  },
};
