import { useEffect } from 'react';
import { firstScreen } from '@/lib/firstScreen';
import { latestOnly } from '@/lib/latestOnly';
import type { Pager } from '@/services/Pager';
import { useOnServiceBack } from '../hooks/useOnServiceBack';

/**
 * For components that show only the length of a list: loads its first page if no other component has, and
 * retries once the service is available again. With `isWhole`, loads the other pages, too.
 */
export function useLoadedList<Item>(list: Pager<Item>, isWhole = false): void {
  const { isIdle, isError, isSuccess, isBlocked, current, length, failure } = list;
  useEffect(() => {
    if (!isIdle) return;
    // False once the user has signed out.
    const isCurrent = latestOnly().start();
    void firstScreen.whenReady().then(() => {
      if (list.isIdle && isCurrent()) void list.getFirstPage();
    });
  }, [list, isIdle]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs after each page
  useEffect(() => {
    if (isWhole && isSuccess && !isBlocked) void list.getNextPage();
  }, [list, isWhole, isSuccess, isBlocked, current]);

  // A page that shows the list may have reloaded it already.
  const loadAgain = () => list.isError && list.getFirstPage();
  useOnServiceBack(failure, isError && length === 0 ? loadAgain : undefined);
}
