/**
 * Secrets of a browser: encrypted with a key that the page can use but never read out, both kept in IndexedDB.
 * A copy of the browser's files or of its storage dump does not give the session away.
 */
const KEY_ID = 'key';

interface SealedText {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

let opened: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  if (!opened) {
    const request = indexedDB.open('mivelo-vault', 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore('keys');
      request.result.createObjectStore('entries');
    };
    opened = settled(request);
    opened.catch(() => {
      opened = undefined;
    });
  }
  return opened;
}

async function table(name: 'keys' | 'entries', mode: IDBTransactionMode): Promise<IDBObjectStore> {
  return (await openDatabase()).transaction(name, mode).objectStore(name);
}

async function readKey(): Promise<CryptoKey | undefined> {
  return settled<CryptoKey | undefined>((await table('keys', 'readonly')).get(KEY_ID));
}

async function ownKey(): Promise<CryptoKey> {
  const stored = await readKey();
  if (stored) return stored;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have stored its key meanwhile: the first one stays.
  await settled((await table('keys', 'readwrite')).add(fresh, KEY_ID)).catch(() => undefined);
  return (await readKey()) ?? fresh;
}

export const browserVault = {
  async get(name: string): Promise<string | undefined> {
    const sealed = await settled<SealedText | undefined>((await table('entries', 'readonly')).get(name));
    if (!sealed) return undefined;
    const plain = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: sealed.iv },
      await ownKey(),
      sealed.data,
    );
    return new TextDecoder().decode(plain);
  },

  async set(name: string, text: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await ownKey(),
      new TextEncoder().encode(text),
    );
    await settled((await table('entries', 'readwrite')).put({ iv, data } satisfies SealedText, name));
  },

  async remove(name: string): Promise<void> {
    await settled((await table('entries', 'readwrite')).delete(name));
  },
};
