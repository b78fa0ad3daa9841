import type { Navigator } from 'react-router';
import { leavePage, travel } from '@/device/backSteps';
import { notePage } from '@/device/pageTrail';

/**
 * The browser's history as every router of the page takes it: what is open on a page doesn't lie on the way back to it, and
 * who asks for two pages in a row gets the second.
 */
export function leavingPages<History extends Navigator>(history: History): History {
  notePage();
  const turnTo = (open: () => void) =>
    void leavePage(() => {
      open();
      notePage();
    });
  return {
    ...history,
    push: (...next) => turnTo(() => history.push(...next)),
    replace: (...next) => turnTo(() => history.replace(...next)),
    go: (steps) => void leavePage(() => travel(() => history.go(steps))),
  };
}
