import { expect, it, vi } from 'vitest';
import { openDatabase, requestResult } from './openDatabase';

it('aborts an unfinished transaction when the user leaves the page', async () => {
  const [formerPage, nextPage] = [openDatabase('pages', ['words']), openDatabase('pages', ['words'])];
  const change = requestResult((await formerPage('words', 'readwrite')).put('half', 'key'));
  window.dispatchEvent(Object.assign(new Event('pagehide'), { persisted: true }));
  await expect(change).rejects.toThrow();
  expect(await requestResult((await nextPage('words', 'readonly')).get('key'))).toBeUndefined();
});

it.each([
  ['while its tables are created', () => undefined],
  ['while they are stored', (creation: IDBTransaction) => creation.commit()],
])('gives up a new database when the user leaves the page %s', async (moment, prepare) => {
  const open = vi.spyOn(indexedDB, 'open');
  const openTable = openDatabase(moment, ['words']);
  const opening = openTable('words', 'readonly');
  const request: IDBOpenDBRequest = open.mock.results[0]?.value;
  await new Promise((resolve) => request.addEventListener('upgradeneeded', resolve));
  if (request.transaction) prepare(request.transaction);
  window.dispatchEvent(Object.assign(new Event('pagehide'), { persisted: true }));
  await expect(opening).rejects.toThrow();
  // The browser may show the page again.
  expect(await requestResult((await openTable('words', 'readwrite')).put('new', 'key'))).toBe('key');
});

it('opens the database again after the browser has closed it', async () => {
  const open = vi.spyOn(indexedDB, 'open');
  const openTable = openDatabase('closed', ['words']);
  await requestResult((await openTable('words', 'readwrite')).put('kept', 'key'));
  const database: IDBDatabase = open.mock.results[0]?.value.result;
  database.close();
  database.onclose?.(new Event('close'));
  expect(await requestResult((await openTable('words', 'readonly')).get('key'))).toBe('kept');
});
