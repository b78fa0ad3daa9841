import { useEffect } from 'react';
import { firstScreen } from '@/lib/firstScreen';
import { latestOnly } from '@/lib/latestOnly';
import type { Pager } from '@/services/Pager';
import { useOnServiceBack } from '../hooks/useOnServiceBack';

/**
 * For an observer that tells how many a list holds, wherever the list itself is shown: loads it when nobody has, and again
 * once the service answers that kept silent.
 */
export function useLoadedList<Item>(list: Pager<Item>): void {
  const { isIdle, isError, length, failure } = list;
  useEffect(() => {
    if (!isIdle) return;
    const isCurrent = latestOnly().start();
    void firstScreen.whenReady().then(() => {
      if (list.isIdle && isCurrent()) void list.getFirstPage();
    });
  }, [list, isIdle]);

  // A page that shows the list may have been faster.
  const loadAgain = () => list.isError && list.getFirstPage();
  useOnServiceBack(failure, isError && length === 0 ? loadAgain : undefined);
}
