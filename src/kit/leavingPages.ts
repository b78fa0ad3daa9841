import type { Navigator } from 'react-router';
import { leavePage, travel } from '@/device/backSteps';

/**
 * The browser's history as every router of the page takes it: what is open on a page doesn't lie on the way back to it, and
 * who asks for two pages in a row gets the second.
 */
export const leavingPages = <History extends Navigator>(history: History): History => ({
  ...history,
  push: (...next) => void leavePage(() => history.push(...next)),
  replace: (...next) => void leavePage(() => history.replace(...next)),
  go: (steps) => void leavePage(() => travel(() => history.go(steps))),
});
