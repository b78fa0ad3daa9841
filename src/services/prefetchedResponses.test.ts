import { afterEach, expect, it } from 'vitest';
import { clearPrefetchedResponses, consumePrefetchedResponse } from './prefetchedResponses';
import { session } from './session';

const USER = 'https://app.test/getUserInfo';
const reply = new Response('{}');
const asAnna = new Headers({ Authorization: 'Bearer anna' });

function askEarly(token = 'anna', age = 0) {
  const replies = new Map([[USER, Promise.resolve(reply)]]);
  window.earlyAnswers = { askedAt: performance.now() - age, token: Promise.resolve(token), replies };
}

afterEach(clearPrefetchedResponses);

it('returns a response only once', async () => {
  askEarly();
  expect(await consumePrefetchedResponse(USER, asAnna)).toBe(reply);
  expect(await consumePrefetchedResponse(USER, asAnna)).toBeUndefined();
});

it.each<[string, () => void]>([
  ['another user has sent the request', () => askEarly('marco')],
  ['it is too old', () => askEarly('anna', 11_000)],
  ['something has changed since', clearPrefetchedResponses],
])('returns undefined if %s', async (_, happen) => {
  askEarly();
  happen();
  expect(await consumePrefetchedResponse(USER, asAnna)).toBeUndefined();
});

it('removes the token from the page after the sign-out', () => {
  askEarly();
  session.setToken('anna');
  expect(window.earlyAnswers).toBeDefined();
  session.setToken('');
  expect(window.earlyAnswers).toBeUndefined();
});
