import { expect, it } from 'vitest';
import { openDatabase, requestResult } from './openDatabase';

it('aborts an unfinished transaction when the user leaves the page', async () => {
  const [left, next] = [openDatabase('pages', ['words']), openDatabase('pages', ['words'])];
  const change = requestResult((await left('words', 'readwrite')).put('half', 'key'));
  window.dispatchEvent(Object.assign(new Event('pagehide'), { persisted: true }));
  await expect(change).rejects.toThrow();
  expect(await requestResult((await next('words', 'readonly')).get('key'))).toBeUndefined();
});
