import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';

const listener = vi.fn();

beforeEach(async () => {
  vi.useFakeTimers();
  // Simulates a new page load.
  vi.resetModules();
  const { onPageFocus } = await import('./onPageFocus');
  listener.mockClear();
  onTestFinished(onPageFocus(listener));
  vi.advanceTimersByTime(60_000);
});

const dispatch = (target: EventTarget, name: string) => target.dispatchEvent(new Event(name));

it('notifies once when the tab becomes visible', () => {
  dispatch(document, 'visibilitychange');
  dispatch(window, 'focus');
  expect(listener).toHaveBeenCalledOnce();
});

it.each([
  ['another window', false, 1],
  ['a frame of the page', true, 0],
])('after focus moved to %s (document.hasFocus() is %s), notifies %d times', (_case, hasFocus, times) => {
  vi.spyOn(document, 'hasFocus').mockReturnValue(hasFocus);
  dispatch(window, 'blur');
  dispatch(window, 'focus');
  expect(listener).toHaveBeenCalledTimes(times);
});
