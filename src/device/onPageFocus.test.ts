import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';

const look = vi.fn();

beforeEach(async () => {
  vi.useFakeTimers();
  // A page that has just opened.
  vi.resetModules();
  const { onPageFocus } = await import('./onPageFocus');
  look.mockClear();
  onTestFinished(onPageFocus(look));
  vi.advanceTimersByTime(60_000);
});

const say = (target: EventTarget, name: string) => target.dispatchEvent(new Event(name));

it('tells once of a tab that comes into view', () => {
  say(document, 'visibilitychange');
  say(window, 'focus');
  expect(look).toHaveBeenCalledOnce();
});

it.each([
  ['another window', false, 1],
  ['a frame of the page', true, 0],
])('after %s had the focus, tells of it: %s', (_what, hasFocus, times) => {
  vi.spyOn(document, 'hasFocus').mockReturnValue(hasFocus);
  say(window, 'blur');
  say(window, 'focus');
  expect(look).toHaveBeenCalledTimes(times);
});
