import { afterEach, expect, it } from 'vitest';
import { clearPrefetchedResponses, consumePrefetchedResponse } from './prefetchedResponses';
import { session } from './session';

const USER_URL = 'https://app.test/getUserInfo';
const response = new Response('{}');
const annaHeaders = new Headers({ Authorization: 'Bearer anna' });

function prefetch(token = 'anna', age = 0) {
  const responses = new Map([[USER_URL, Promise.resolve(response)]]);
  window.prefetchedResponses = {
    requestedAt: performance.now() - age,
    token: Promise.resolve(token),
    responses,
  };
}

afterEach(clearPrefetchedResponses);

it('returns a response only once', async () => {
  prefetch();
  expect(await consumePrefetchedResponse(USER_URL, annaHeaders)).toBe(response);
  expect(await consumePrefetchedResponse(USER_URL, annaHeaders)).toBeUndefined();
});

it.each<[string, () => void]>([
  ['another user has sent the request', () => prefetch('marco')],
  ['it is too old', () => prefetch('anna', 11_000)],
  ['something has changed since', clearPrefetchedResponses],
])('returns undefined if %s', async (_, arrange) => {
  prefetch();
  arrange();
  expect(await consumePrefetchedResponse(USER_URL, annaHeaders)).toBeUndefined();
});

it('removes the token from the page after the sign-out', () => {
  prefetch();
  session.setToken('anna');
  expect(window.prefetchedResponses).toBeDefined();
  session.setToken('');
  expect(window.prefetchedResponses).toBeUndefined();
});
