import { openDatabase, settled } from './openDatabase';

type Change = (now: unknown) => unknown;

const table = openDatabase('mivelo-shared', ['records']);

/**
 * What the database hasn't taken: good until the page is left, for a browser that stores nothing. Where it only was late,
 * the other tabs get the same changes as soon as it answers.
 */
const keptInPage = new Map<string, { record: unknown; changes: readonly Change[] }>();

function changeInPage(name: string, change: Change): unknown {
  const { record, changes } = keptInPage.get(name) ?? { record: undefined, changes: [] };
  const changed = change(record);
  if (changed !== record) keptInPage.set(name, { record: changed, changes: [...changes, change] });
  return changed;
}

/**
 * Changes a record that all tabs of the browser share, and gives it as it is then. No other tab comes between reading and
 * writing, so of two tabs that act at the same moment the second sees what the first has done.
 */
export async function changeShared<Shared>(
  name: string,
  change: (now: Shared | undefined) => Shared,
): Promise<Shared> {
  try {
    const records = await table('records', 'readwrite');
    const stored = await settled<unknown>(records.get(name));
    const late = keptInPage.get(name)?.changes ?? [];
    const changed = [...late, change as Change].reduce((now, next) => next(now), stored);
    if (changed !== stored) await settled(records.put(changed, name));
    keptInPage.delete(name);
    return changed as Shared;
  } catch (failure) {
    console.warn('What the tabs share is kept in this one only', failure);
    return changeInPage(name, change as Change) as Shared;
  }
}
