import { expect, it, vi } from 'vitest';

const add =
  (what: string) =>
  (all: readonly string[] = []) => [...all, what];

const same = (all: readonly string[] = []) => all;

async function openTab() {
  vi.resetModules();
  return (await import('./sharedRecord')).updateSharedRecord<readonly string[]>;
}

it('shares changes made without the database with other tabs and after a reload', async () => {
  const [one, other] = [await openTab(), await openTab()];
  await one('money', add('before'));
  vi.spyOn(console, 'warn').mockReturnValue();
  const refuse = vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new Error('busy');
  });
  await other('money', add('first'));
  const anew = await openTab();
  expect(await anew('money', add('second'))).toEqual(['before', 'first', 'second']);
  // This tab opened the database before it became unavailable.
  expect(await one('money', same)).toEqual(['before', 'first', 'second']);
  refuse.mockRestore();
  const all = ['before', 'first', 'second', 'third'];
  expect(await other('money', add('third'))).toEqual(all);
  localStorage.clear();
  for (const tab of [one, other, anew]) expect(await tab('money', same)).toEqual(all);
});

it('keeps the record in memory if the browser blocks storage', async () => {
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
