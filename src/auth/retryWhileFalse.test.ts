import { beforeEach, expect, it, vi } from 'vitest';
import { ErrorValue } from '@/services/AppError';
import { retryWhileFalse } from './retryWhileFalse';

beforeEach(() => {
  vi.useFakeTimers();
});

const failure = new ErrorValue();

it.each([
  ['a failure', [failure], failure, 0],
  ['true after three times false', [false, false, false, true], true, 3],
  ['only false', Array(10).fill(false), 0, 10],
])('handles %s', async (_case, answers, expected, seconds) => {
  const start = Date.now();
  const load = vi.fn(async () => answers[load.mock.calls.length - 1]);
  const result = retryWhileFalse(load);
  await vi.runAllTimersAsync();
  expect(await result).toBe(expected);
  expect([load.mock.calls.length, Date.now() - start]).toEqual([answers.length, seconds * 1000]);
});
