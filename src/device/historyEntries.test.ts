import { expect, it } from 'vitest';
import { isBackNavigation, recordEntry, stepsBackTo } from './historyEntries';

function openPages(...pages: string[]) {
  pages.forEach((page, idx) => {
    window.history.pushState({ idx }, '', page);
    recordEntry();
  });
}

it.each<[number, string, string[]]>([
  [1, 'from its own page', ['/home', '/post/5', '/post/5/payment']],
  [3, 'over several', ['/home', '/post/5', '/post/5/checkout', '/post/5/checkout/safety', '/post/5/payment']],
  [0, 'from elsewhere', ['/post/5', '/sharings', '/post/5/payment']],
  [0, 'from another group', ['/post/55', '/post/5/payment']],
  [0, 'by its address', ['/post/5/payment']],
])('finds the group %d steps back when the user came %s', (steps, _way, pages) => {
  openPages(...pages);
  expect([stepsBackTo('/post/5'), isBackNavigation()]).toEqual([steps, false]);
});

it('reports a back navigation until the next page opens', () => {
  openPages('/home', '/post/5', '/post/5/payment');
  window.history.replaceState({ idx: 1 }, '', '/post/5');
  expect(isBackNavigation()).toBe(true);
  recordEntry();
  expect(isBackNavigation()).toBe(false);
});
