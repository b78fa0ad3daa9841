import { openDatabase, settled } from './openDatabase';
import { pageStorage } from './pageStorage';

interface Copy {
  record?: unknown;
  /** The database has been late, and hasn't taken it yet. */
  isAhead?: boolean;
}

const table = openDatabase('mivelo-shared', ['records']);
const keyOf = (name: string) => `shared:${name}`;

/** For a browser that stores nothing. */
const keptInPage = new Map<string, string>();

function readCopy(name: string): Copy {
  try {
    return JSON.parse(pageStorage.get(keyOf(name)) ?? keptInPage.get(name) ?? '{}');
  } catch {
    return {};
  }
}

function keepCopy(name: string, copy: Copy): void {
  const text = JSON.stringify(copy);
  pageStorage.set(keyOf(name), text);
  if (pageStorage.get(keyOf(name)) !== text) keptInPage.set(name, text);
}

/**
 * Changes a record that all tabs of the browser share, and gives it as it is then. No other tab comes between reading and
 * writing, so of two tabs that act at the same moment the second sees what the first has done.
 *
 * Where the database doesn't answer, a copy of the record stands for it, which all tabs and the page loaded anew see, too. It
 * is plain data.
 */
export async function updateSharedRecord<Shared>(
  name: string,
  change: (now: Shared | undefined) => Shared,
): Promise<Shared> {
  try {
    const records = await table('records', 'readwrite');
    const stored = await settled<Shared | undefined>(records.get(name));
    const { record, isAhead } = readCopy(name);
    const changed = change(isAhead ? (record as Shared) : stored);
    if (changed !== stored) {
      await settled(records.put(changed, name));
      keepCopy(name, { record: changed });
    }
    return changed;
  } catch (failure) {
    console.warn('What the tabs share is kept without the database', failure);
    const { record } = readCopy(name);
    const changed = change(record as Shared | undefined);
    if (changed !== record) keepCopy(name, { record: changed, isAhead: true });
    return changed;
  }
}
