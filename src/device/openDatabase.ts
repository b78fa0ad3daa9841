import { withTimeout } from '@/lib/withTimeout';

/** Some browsers never answer when their database is damaged. */
const LONGEST_OPENING_MS = 5000;

const running = new Set<IDBTransaction>();

/** Safari keeps the page that is left as it is, and every other page would wait for what that one has begun. */
window.addEventListener('pagehide', ({ persisted }) => {
  if (!persisted) return;
  for (const transaction of running) {
    try {
      transaction.abort();
    } catch {
      // It is being written already.
    }
  }
});

export function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** The way to a table of a browser's database, which is opened once. A failed opening is tried again. */
export function openDatabase<Table extends string>(name: string, tables: readonly Table[]) {
  let opened: Promise<IDBDatabase> | undefined;

  function open(): Promise<IDBDatabase> {
    if (!opened) {
      const request = indexedDB.open(name, 1);
      request.onupgradeneeded = () => {
        for (const table of tables) request.result.createObjectStore(table);
      };
      opened = withTimeout(settled(request), LONGEST_OPENING_MS).then((database) => {
        if (!database) throw new Error(`The database ${name} does not open`);
        return database;
      });
      opened.catch(() => {
        opened = undefined;
      });
    }
    return opened;
  }

  return async (table: Table, mode: IDBTransactionMode): Promise<IDBObjectStore> => {
    const transaction = (await open()).transaction(table, mode);
    running.add(transaction);
    for (const end of ['complete', 'abort'])
      transaction.addEventListener(end, () => running.delete(transaction));
    return transaction.objectStore(table);
  };
}
