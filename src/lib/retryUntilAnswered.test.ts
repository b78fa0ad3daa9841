import { beforeEach, expect, it, vi } from 'vitest';
import { retryUntilAnswered } from './retryUntilAnswered';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
});

it('retries with growing delays until there is a response', async () => {
  const request = vi.fn<() => Promise<string | false | undefined>>(async () => 'here');
  request
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(false)
    .mockResolvedValueOnce(undefined);
  const onResponse = vi.fn();
  retryUntilAnswered(request, onResponse);
  for (const [ms, times] of [
    [900, 1],
    [1100, 2],
    [1900, 3],
    [60_000, 4],
  ] as const) {
    await vi.advanceTimersByTimeAsync(ms);
    expect(request).toHaveBeenCalledTimes(times);
  }
  expect(onResponse.mock.calls).toEqual([['here']]);
});

it('ignores a late response once stopped, and does not retry', async () => {
  const onResponse = vi.fn();
  const request = vi.fn(async () => 'late');
  retryUntilAnswered(request, onResponse)();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(request).toHaveBeenCalledOnce();
  expect(onResponse).not.toHaveBeenCalled();
});
