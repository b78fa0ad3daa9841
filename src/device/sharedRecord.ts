import { openDatabase, requestResult } from './openDatabase';
import { pageStorage } from './pageStorage';

interface RecordCopy {
  record?: unknown;
  /** Time of the last change, later than that of the one before. */
  changedAt?: number;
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

const timeAfter = (time: number) => Math.max(Date.now(), time + 1);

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
  const timeKey = `${name}:changedAt`;
  try {
    const records = await openTable('records', 'readwrite');
    const [storedRecord, storedAt = 0] = await Promise.all([
      requestResult<Shared | undefined>(records.get(name)),
      requestResult<number | undefined>(records.get(timeKey)),
    ]);
    // Newer on a full device, where Chrome refuses a change only after its success. But it can also be older, as
    // browsers pass on changes of `localStorage` to other tabs late.
    const { record, changedAt = 0 } = readCopy(name);
    const changedRecord = change(changedAt > storedAt ? (record as Shared) : storedRecord);
    if (changedRecord !== storedRecord) {
      const copy = { record: changedRecord, changedAt: timeAfter(Math.max(changedAt, storedAt)) };
      await Promise.all([
        requestResult(records.put(changedRecord, name)),
        requestResult(records.put(copy.changedAt, timeKey)),
      ]);
      storeCopy(name, copy);
    }
    return changedRecord;
  } catch (failure) {
    console.warn('Shared data is kept without IndexedDB', failure);
    const { record, changedAt = 0 } = readCopy(name);
    const changedRecord = change(record as Shared | undefined);
    if (changedRecord !== record) storeCopy(name, { record: changedRecord, changedAt: timeAfter(changedAt) });
    return changedRecord;
  }
}
