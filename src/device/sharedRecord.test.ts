import { expect, it, vi } from 'vitest';

const add =
  (what: string) =>
  (all: readonly string[] = []) => [...all, what];

async function openTab() {
  vi.resetModules();
  return (await import('./sharedRecord')).changeShared<readonly string[]>;
}

it('hands over to the other tabs what was noted while the database gave no answer', async () => {
  const [one, other] = [await openTab(), await openTab()];
  await one('money', add('before'));
  vi.spyOn(console, 'warn').mockReturnValue();
  const refuse = vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new Error('busy');
  });
  await other('money', add('first'));
  expect(await other('money', add('second'))).toEqual(['first', 'second']);
  refuse.mockRestore();
  const all = ['before', 'first', 'second', 'third'];
  expect(await other('money', add('third'))).toEqual(all);
  expect(await one('money', (now = []) => now)).toEqual(all);
  expect(await other('money', (now = []) => now)).toEqual(all);
});
