import type { Navigator } from 'react-router';
import { navigateFromPage, traverseHistory } from '@/device/backHandlers';
import { recordEntry, recordNewEntry } from '@/device/historyEntries';

/**
 * The browser's history as every router of the page takes it: what is open on a page doesn't lie on the way back to it, and
 * who asks for two pages in a row gets the second.
 */
export function withEntryTracking<History extends Navigator>(history: History): History {
  recordEntry();
  const turnTo = (open: () => void, note: () => void) =>
    void navigateFromPage(() => {
      open();
      note();
    });
  return {
    ...history,
    push: (...next) => turnTo(() => history.push(...next), recordNewEntry),
    replace: (...next) => turnTo(() => history.replace(...next), recordEntry),
    go: (steps) => void navigateFromPage(() => traverseHistory(() => history.go(steps))),
  };
}
