import { when } from 'mobx';
import { findEntryBefore } from '@/device/historyEntries';
import { NavigationStore } from '@/stores/NavigationStore';

/**
 * Ends a way whose pages all lie below one address, such as a payout: at the page from which the user came to it, or else
 * with that page in place of the whole way. No step back leads into it again.
 */
export function leaveFlow(way: string, path: string): void {
  const before = findEntryBefore((page) => `${page}/`.includes(`${way}/`));
  const isThere = before.path?.endsWith(path);
  const steps = isThere ? before.steps : before.steps - 1;
  if (steps === 0) {
    NavigationStore.topTab(path);
    return;
  }
  const { navigator, history } = NavigationStore;
  NavigationStore.set('history', history.slice(0, -steps));
  navigator?.goBack(steps);
  if (isThere) return;
  // The router has another handle for each page.
  when(
    () => NavigationStore.navigator !== navigator,
    () => void NavigationStore.topTab(path),
  );
}
