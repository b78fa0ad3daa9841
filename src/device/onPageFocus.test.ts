import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';

const look = vi.fn();

beforeEach(async () => {
  vi.useFakeTimers();
  // Simulates a new page load.
  vi.resetModules();
  const { onPageFocus } = await import('./onPageFocus');
  look.mockClear();
  onTestFinished(onPageFocus(look));
  vi.advanceTimersByTime(60_000);
});

const say = (target: EventTarget, name: string) => target.dispatchEvent(new Event(name));

it('notifies once when the tab becomes visible', () => {
  say(document, 'visibilitychange');
  say(window, 'focus');
  expect(look).toHaveBeenCalledOnce();
});

it.each([
  ['another window', false, 1],
  ['a frame of the page', true, 0],
])('after focus moved to %s (document.hasFocus() is %s), notifies %d times', (_what, hasFocus, times) => {
  vi.spyOn(document, 'hasFocus').mockReturnValue(hasFocus);
  say(window, 'blur');
  say(window, 'focus');
  expect(look).toHaveBeenCalledTimes(times);
});
