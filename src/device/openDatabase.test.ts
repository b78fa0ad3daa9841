import { expect, it, vi } from 'vitest';
import { openDatabase, requestResult } from './openDatabase';

it('aborts an unfinished transaction when the user leaves the page', async () => {
  const [formerPage, nextPage] = [openDatabase('pages', ['words']), openDatabase('pages', ['words'])];
  const change = requestResult((await formerPage('words', 'readwrite')).put('half', 'key'));
  window.dispatchEvent(Object.assign(new Event('pagehide'), { persisted: true }));
  await expect(change).rejects.toThrow();
  expect(await requestResult((await nextPage('words', 'readonly')).get('key'))).toBeUndefined();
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
