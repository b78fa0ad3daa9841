import { expect, it, vi } from 'vitest';

const add =
  (what: string) =>
  (all: readonly string[] = []) => [...all, what];

const same = (all: readonly string[] = []) => all;

async function openTab() {
  vi.resetModules();
  return (await import('./sharedRecord')).updateSharedRecord<readonly string[]>;
}

it('shares what was noted while the database gave no answer, with other tabs and the page loaded anew', async () => {
  const [one, other] = [await openTab(), await openTab()];
  await one('money', add('before'));
  vi.spyOn(console, 'warn').mockReturnValue();
  const refuse = vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new Error('busy');
  });
  await other('money', add('first'));
  const anew = await openTab();
  expect(await anew('money', add('second'))).toEqual(['before', 'first', 'second']);
  // The database has answered this tab before.
  expect(await one('money', same)).toEqual(['before', 'first', 'second']);
  refuse.mockRestore();
  const all = ['before', 'first', 'second', 'third'];
  expect(await other('money', add('third'))).toEqual(all);
  localStorage.clear();
  for (const tab of [one, other, anew]) expect(await tab('money', same)).toEqual(all);
});

it('keeps it for the page where the browser stores nothing', async () => {
  const tab = await openTab();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new Error('refused');
  });
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('refused');
  });
  await tab('order', add('first'));
  expect(await tab('order', add('second'))).toEqual(['first', 'second']);
});
