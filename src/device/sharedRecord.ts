import { openDatabase, settled } from './openDatabase';

const table = openDatabase('mivelo-shared', ['records']);

/** For a browser that stores nothing: good until the page is left. */
const keptInPage = new Map<string, unknown>();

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
    const now = await settled<Shared | undefined>(records.get(name));
    const changed = change(now);
    if (changed !== now) await settled(records.put(changed, name));
    return changed;
  } catch (failure) {
    console.warn('What the tabs share is kept in this one only', failure);
    const changed = change(keptInPage.get(name) as Shared | undefined);
    keptInPage.set(name, changed);
    return changed;
  }
}
