import { when } from 'mobx';
import { findEntryBefore } from '@/device/historyEntries';
import { NavigationStore } from '@/stores/NavigationStore';

/**
 * Leaves a flow whose pages share a base path, such as a payout, and opens `path`. Goes back in the history
 * if the user came from there. Otherwise `path` replaces the flow's entries, so that back navigation doesn't
 * reopen the flow.
 */
export function leaveFlow(basePath: string, path: string): void {
  const previousEntry = findEntryBefore((page) => `${page}/`.includes(`${basePath}/`));
  const isTarget = previousEntry.path?.endsWith(path);
  const steps = isTarget ? previousEntry.steps : previousEntry.steps - 1;
  if (steps === 0) {
    NavigationStore.topTab(path);
    return;
  }
  const { navigator, history } = NavigationStore;
  NavigationStore.set('history', history.slice(0, -steps));
  navigator?.goBack(steps);
  if (isTarget) return;
  // `navigator` changes as soon as the router has gone back.
  when(
    () => NavigationStore.navigator !== navigator,
    () => void NavigationStore.topTab(path),
  );
}
