import { afterEach, expect, it } from 'vitest';
import { clearPrefetchedResponses, consumePrefetchedResponse } from './prefetchedResponses';
import { session } from './session';

const USER = 'https://app.test/getUserInfo';
const reply = new Response('{}');
const asAnna = new Headers({ Authorization: 'Bearer anna' });

function prefetch(token = 'anna', age = 0) {
  const replies = new Map([[USER, Promise.resolve(reply)]]);
  window.earlyAnswers = { askedAt: performance.now() - age, token: Promise.resolve(token), replies };
}

afterEach(clearPrefetchedResponses);

it('returns a response only once', async () => {
  prefetch();
  expect(await consumePrefetchedResponse(USER, asAnna)).toBe(reply);
  expect(await consumePrefetchedResponse(USER, asAnna)).toBeUndefined();
});

it.each<[string, () => void]>([
  ['another user has sent the request', () => prefetch('marco')],
  ['it is too old', () => prefetch('anna', 11_000)],
  ['something has changed since', clearPrefetchedResponses],
])('returns undefined if %s', async (_, happen) => {
  prefetch();
  happen();
  expect(await consumePrefetchedResponse(USER, asAnna)).toBeUndefined();
});

it('removes the token from the page after the sign-out', () => {
  prefetch();
  session.setToken('anna');
  expect(window.earlyAnswers).toBeDefined();
  session.setToken('');
  expect(window.earlyAnswers).toBeUndefined();
});
