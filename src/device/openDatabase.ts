import { withTimeout } from '@/lib/withTimeout';

/** Timeout for opening a database. Some browsers never respond if it is corrupt. */
const OPEN_TIMEOUT_MS = 5000;

const openTransactions = new Set<IDBTransaction>();

/**
 * Aborts open transactions before Safari freezes the page in its back/forward cache. Frozen transactions
 * would block the database for all other pages.
 */
window.addEventListener('pagehide', ({ persisted }) => {
  if (!persisted) return;
  for (const transaction of openTransactions) {
    try {
      transaction.abort();
    } catch {
      // The transaction is already being committed.
    }
  }
});

export function requestResult<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/**
 * Returns a function that starts a transaction on a table. The database is opened at the first call, and
 * again if that failed.
 */
export function openDatabase<Table extends string>(name: string, tables: readonly Table[]) {
  let openedDatabase: Promise<IDBDatabase> | undefined;

  function open(): Promise<IDBDatabase> {
    if (!openedDatabase) {
      const request = indexedDB.open(name, 1);
      request.onupgradeneeded = () => {
        for (const table of tables) request.result.createObjectStore(table);
      };
      openedDatabase = withTimeout(requestResult(request), OPEN_TIMEOUT_MS).then((database) => {
        if (!database) throw new Error(`The database ${name} does not open`);
        // Browsers close it when the user deletes the site's data, and iPhones also in the background.
        database.onclose = () => {
          openedDatabase = undefined;
        };
        return database;
      });
      openedDatabase.catch(() => {
        openedDatabase = undefined;
      });
    }
    return openedDatabase;
  }

  return async (table: Table, mode: IDBTransactionMode): Promise<IDBObjectStore> => {
    const transaction = (await open()).transaction(table, mode);
    openTransactions.add(transaction);
    for (const end of ['complete', 'abort'])
      transaction.addEventListener(end, () => openTransactions.delete(transaction));
    return transaction.objectStore(table);
  };
}
