import { beforeEach, expect, it, vi } from 'vitest';
import { guardClicks } from './clickGuard';
import { enterOverlay } from './overlayStack';
import { all, eventOf, none, pass, press } from './testing/press';

/** As a browser says it while one is held, if it is. */
function key(target: Element, name: string, repeat = false) {
  const event = new KeyboardEvent('keydown', { key: name, repeat, bubbles: true, cancelable: true });
  Object.defineProperties(event, { isTrusted: { value: true }, timeStamp: { value: performance.now() } });
  return target.dispatchEvent(event);
}

function openWindow(): Element {
  const layer = document.body.appendChild(document.createElement('div'));
  guardClicks(layer);
  return layer.appendChild(document.createElement('button'));
}

beforeEach(() => {
  vi.useFakeTimers({ now: Date.now() });
  pass(5000);
  return () => vi.useRealTimers();
});

it.each([
  ['the second of a double press', 100, 105, none],
  ['one at another place', 100, 160, all],
  ['one that comes once the window has been seen', 500, 100, all],
])('with a window that has just opened: %s', (_what, ms, x, heard) => {
  press(document.body, 100);
  // Its code may take a while.
  pass(700);
  const button = openWindow();
  pass(ms);
  expect(press(button, x)).toEqual(heard);
});

it('drops a press that began before the window was there', () => {
  document.body.dispatchEvent(eventOf('pointerdown', 300, 0));
  pass(50);
  const button = openWindow();
  pass(50);
  const click = eventOf('click', 300, 1);
  button.dispatchEvent(click);
  expect(click.defaultPrevented).toBe(true);
  // That of a screen reader has no beginning.
  const next = eventOf('click', 300, 1);
  button.dispatchEvent(next);
  expect(next.defaultPrevented).toBe(false);
});

it('drops the second of a double press that has closed a window', () => {
  const below = document.body.appendChild(document.createElement('button'));
  const layer = document.body.appendChild(document.createElement('div'));
  const close = enterOverlay(layer);
  pass(1000);
  press(layer, 100);
  close();
  pass(100);
  expect(press(below, 100)).toEqual(none);
  pass(500);
  expect(press(below, 100)).toEqual(all);
});

it('lets what was there before be pressed as fast as one likes, and the keys work at once', () => {
  const button = openWindow();
  pass(1000);
  expect([press(button, 100), press(button, 100)]).toEqual([all, all]);
  const next = openWindow();
  pass(1);
  expect(press(next, 100)).toEqual(none);
  const click = vi.fn();
  next.addEventListener('click', click);
  next.dispatchEvent(eventOf('click', 100, 0));
  expect(click).toHaveBeenCalledOnce();
});

it.each(['Enter', ' '])(
  'drops what "%s" presses on a window that it has just opened, or while it is held',
  (name) => {
    const below = document.body.appendChild(document.createElement('button'));
    expect(key(below, name)).toBe(true);
    pass(700);
    const button = openWindow();
    pass(50);
    expect(key(button, name, true)).toBe(false);
    pass(100);
    expect(key(button, name)).toBe(false);
    pass(1000);
    expect(key(button, name, true)).toBe(false);
    expect(key(button, name)).toBe(true);
  },
);

it('lets whoever writes in a window that has just opened lose nothing, and lets all other keys through', () => {
  const below = document.body.appendChild(document.createElement('button'));
  key(below, 'Enter');
  pass(50);
  const button = openWindow();
  const field = button.parentElement?.appendChild(document.createElement('input')) as Element;
  pass(50);
  for (const name of ['Escape', 'Tab']) expect(key(button, name)).toBe(true);
  for (const name of ['a', ' ', 'b', 'Enter']) expect(key(field, name)).toBe(true);
});
