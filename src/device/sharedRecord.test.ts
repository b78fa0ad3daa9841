import { expect, it, vi } from 'vitest';

const add =
  (entry: string) =>
  (entries: readonly string[] = []) => [...entries, entry];

const keepRecord = (entries: readonly string[] = []) => entries;

/** Returns the `updateSharedRecord` of a new tab, which shares nothing but storage with the other tabs. */
async function openTab() {
  vi.resetModules();
  return (await import('./sharedRecord')).updateSharedRecord<readonly string[]>;
}

it('shares changes made without the database with other tabs and after a reload', async () => {
  const [firstTab, secondTab] = [await openTab(), await openTab()];
  await firstTab('money', add('before'));
  vi.spyOn(console, 'warn').mockReturnValue();
  const openSpy = vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new Error('busy');
  });
  await secondTab('money', add('first'));
  const reloadedTab = await openTab();
  expect(await reloadedTab('money', add('second'))).toEqual(['before', 'first', 'second']);
  // This tab opened the database before it became unavailable.
  expect(await firstTab('money', keepRecord)).toEqual(['before', 'first', 'second']);
  openSpy.mockRestore();
  const entries = ['before', 'first', 'second', 'third'];
  expect(await secondTab('money', add('third'))).toEqual(entries);
  localStorage.clear();
  for (const tab of [firstTab, secondTab, reloadedTab])
    expect(await tab('money', keepRecord)).toEqual(entries);
});

it('keeps the record in memory if the browser blocks storage, which may have an older copy', async () => {
  await (await openTab())('order', add('before'));
  const tab = await openTab();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new Error('refused');
  });
  const setSpy = vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('refused');
  });
  await tab('order', add('first'));
  expect(await tab('order', add('second'))).toEqual(['before', 'first', 'second']);
  setSpy.mockRestore();
});

it('keeps the record if the device has no room for it, which Chrome tells only after the change', async () => {
  const tab = await openTab();
  await tab('share', add('before'));
  const { put } = IDBObjectStore.prototype;
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (this: IDBObjectStore, ...entry) {
    const request = put.apply(this, entry);
    request.addEventListener('success', () => this.transaction.abort());
    return request;
  });
  expect(await tab('share', add('first'))).toEqual(['before', 'first']);
  expect(await tab('share', keepRecord)).toEqual(['before', 'first']);
  expect(await (await openTab())('share', add('second'))).toEqual(['before', 'first', 'second']);
});

it('keeps the changes of two tabs if the first one learns late that the device had no room for its own', async () => {
  const [firstTab, secondTab] = [await openTab(), await openTab()];
  await firstTab('payout', add('before'));
  const { put } = IDBObjectStore.prototype;
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (this: IDBObjectStore, ...entry) {
    const request = put.apply(this, entry);
    const { transaction } = this;
    request.addEventListener('success', () => transaction.abort());
    Object.defineProperty(transaction, 'onabort', {
      set: (listener: () => void) => transaction.addEventListener('abort', () => setTimeout(listener, 50)),
    });
    return request;
  });
  await Promise.all([firstTab('payout', add('first')), secondTab('payout', add('second'))]);
  expect(await firstTab('payout', keepRecord)).toEqual(['before', 'first', 'second']);
});

it('keeps the changes of another tab whose copy arrives late, as browsers pass them on after a while', async () => {
  const [firstTab, secondTab] = [await openTab(), await openTab()];
  const setSpy = vi.spyOn(localStorage, 'setItem');
  await firstTab('refund', add('before'));
  const [, outdatedCopy = ''] = setSpy.mock.calls[0] ?? [];
  await firstTab('refund', add('first'));
  const getSpy = vi.spyOn(localStorage, 'getItem').mockReturnValue(outdatedCopy);
  await secondTab('refund', add('second'));
  getSpy.mockRestore();
  expect(await firstTab('refund', keepRecord)).toEqual(['before', 'first', 'second']);
});
