import { beforeEach, expect, it, vi } from 'vitest';
import { retryUntilAnswered } from './retryUntilAnswered';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
});

it('asks until there is an answer, less and less often', async () => {
  const ask = vi.fn<() => Promise<string | false | undefined>>(async () => 'here');
  ask
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(false)
    .mockResolvedValueOnce(undefined);
  const take = vi.fn();
  retryUntilAnswered(ask, take);
  for (const [ms, times] of [
    [900, 1],
    [1100, 2],
    [1900, 3],
    [60_000, 4],
  ] as const) {
    await vi.advanceTimersByTimeAsync(ms);
    expect(ask).toHaveBeenCalledTimes(times);
  }
  expect(take.mock.calls).toEqual([['here']]);
});

it('takes no answer once it is stopped, and asks for none', async () => {
  const take = vi.fn();
  const ask = vi.fn(async () => 'late');
  retryUntilAnswered(ask, take)();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledOnce();
  expect(take).not.toHaveBeenCalled();
});
