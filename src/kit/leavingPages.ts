import type { Navigator } from 'react-router';
import { leavePage, travel } from '@/device/backSteps';
import { noteNextPage, notePage } from '@/device/pageTrail';

/**
 * The browser's history as every router of the page takes it: what is open on a page doesn't lie on the way back to it, and
 * who asks for two pages in a row gets the second.
 */
export function leavingPages<History extends Navigator>(history: History): History {
  notePage();
  const turnTo = (open: () => void, note: () => void) =>
    void leavePage(() => {
      open();
      note();
    });
  return {
    ...history,
    push: (...next) => turnTo(() => history.push(...next), noteNextPage),
    replace: (...next) => turnTo(() => history.replace(...next), notePage),
    go: (steps) => void leavePage(() => travel(() => history.go(steps))),
  };
}
