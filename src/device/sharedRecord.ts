import { openDatabase, requestResult } from './openDatabase';
import { pageStorage } from './pageStorage';

interface RecordCopy {
  record?: unknown;
  /** The copy may be newer than the database, which hasn't confirmed the last change. */
  isAhead?: boolean;
}

const openTable = openDatabase('mivelo-shared', ['records']);
const keyOf = (name: string) => `shared:${name}`;

/** Used if the browser blocks storage or has no room. */
const memory = new Map<string, string>();

function readCopy(name: string): RecordCopy {
  try {
    return JSON.parse(pageStorage.get(keyOf(name)) ?? memory.get(name) ?? '{}');
  } catch {
    return {};
  }
}

function storeCopy(name: string, copy: RecordCopy): void {
  const text = JSON.stringify(copy);
  pageStorage.set(keyOf(name), text);
  // Only the latest copy may remain, as an older one could be read instead.
  if (pageStorage.get(keyOf(name)) === text) {
    memory.delete(name);
  } else {
    memory.set(name, text);
    pageStorage.remove(keyOf(name));
  }
}

const isCommitted = (transaction: IDBTransaction) =>
  new Promise<boolean>((resolve) => {
    transaction.oncomplete = () => resolve(true);
    transaction.onabort = () => resolve(false);
  });

/**
 * Changes a record that all tabs of the browser share, and returns the new version. Reading and writing is
 * one transaction, so if two tabs change the record at the same time, the second one gets the result of the
 * first.
 *
 * If the database is unavailable, a copy in `localStorage` is used. So records have to be plain data.
 */
export async function updateSharedRecord<Shared>(
  name: string,
  change: (current: Shared | undefined) => Shared,
): Promise<Shared> {
  try {
    const records = await openTable('records', 'readwrite');
    const storedRecord = await requestResult<Shared | undefined>(records.get(name));
    const { record, isAhead } = readCopy(name);
    const changedRecord = change(isAhead ? (record as Shared) : storedRecord);
    if (changedRecord !== storedRecord) {
      await requestResult(records.put(changedRecord, name));
      const copy = { record: changedRecord, isAhead: true };
      storeCopy(name, copy);
      // On a full device, Chrome refuses the change only now. Other tabs may have changed the copy by then.
      const isStored = await isCommitted(records.transaction);
      if (isStored && JSON.stringify(readCopy(name)) === JSON.stringify(copy))
        storeCopy(name, { record: changedRecord });
    }
    return changedRecord;
  } catch (failure) {
    console.warn('Shared data is kept without IndexedDB', failure);
    const { record } = readCopy(name);
    const changedRecord = change(record as Shared | undefined);
    if (changedRecord !== record) storeCopy(name, { record: changedRecord, isAhead: true });
    return changedRecord;
  }
}
