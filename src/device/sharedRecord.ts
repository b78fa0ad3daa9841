import { openDatabase, requestResult } from './openDatabase';
import { pageStorage } from './pageStorage';

interface Copy {
  record?: unknown;
  /** The copy is newer than the database, which was unavailable at the last change. */
  isAhead?: boolean;
}

const table = openDatabase('mivelo-shared', ['records']);
const keyOf = (name: string) => `shared:${name}`;

/** Used if the browser blocks storage. */
const memory = new Map<string, string>();

function readCopy(name: string): Copy {
  try {
    return JSON.parse(pageStorage.get(keyOf(name)) ?? memory.get(name) ?? '{}');
  } catch {
    return {};
  }
}

function storeCopy(name: string, copy: Copy): void {
  const text = JSON.stringify(copy);
  pageStorage.set(keyOf(name), text);
  if (pageStorage.get(keyOf(name)) !== text) memory.set(name, text);
}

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
    const records = await table('records', 'readwrite');
    const stored = await requestResult<Shared | undefined>(records.get(name));
    const { record, isAhead } = readCopy(name);
    const changed = change(isAhead ? (record as Shared) : stored);
    if (changed !== stored) {
      await requestResult(records.put(changed, name));
      storeCopy(name, { record: changed });
    }
    return changed;
  } catch (failure) {
    console.warn('Shared data is kept without IndexedDB', failure);
    const { record } = readCopy(name);
    const changed = change(record as Shared | undefined);
    if (changed !== record) storeCopy(name, { record: changed, isAhead: true });
    return changed;
  }
}
