import { beforeEach, expect, it, vi } from 'vitest';
import { guardClicks } from './clickGuard';
import { enterOverlay } from './overlayStack';
import { all, eventOf, none, pass, press } from './testing/press';

/** `repeat` marks the events of a key that is held down. */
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
  ['drops the second click of a double click', 100, 105, none],
  ['accepts a click in another position', 100, 160, all],
  ['accepts a click after a short delay', 500, 100, all],
])('in a dialog that has just opened, %s', (_what, ms, x, heard) => {
  press(document.body, 100);
  // Loading the dialog's code may take a while.
  pass(700);
  const button = openWindow();
  pass(ms);
  expect(press(button, x)).toEqual(heard);
});

it('drops a click that began before the dialog opened', () => {
  document.body.dispatchEvent(eventOf('pointerdown', 300, 0));
  pass(50);
  const button = openWindow();
  pass(50);
  const click = eventOf('click', 300, 1);
  button.dispatchEvent(click);
  expect(click.defaultPrevented).toBe(true);
  // Clicks by a screen reader have no `pointerdown`.
  const next = eventOf('click', 300, 1);
  button.dispatchEvent(next);
  expect(next.defaultPrevented).toBe(false);
});

it('drops the second click of a double click that closed a dialog', () => {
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

it('accepts fast clicks in a dialog that has been open for a while, and keyboard clicks at once', () => {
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
  'drops "%s" in a dialog that it has just opened, and while the key is held down',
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

it('accepts typing and other keys in a dialog that has just opened', () => {
  const below = document.body.appendChild(document.createElement('button'));
  key(below, 'Enter');
  pass(50);
  const button = openWindow();
  const field = button.parentElement?.appendChild(document.createElement('input')) as Element;
  pass(50);
  for (const name of ['Escape', 'Tab']) expect(key(button, name)).toBe(true);
  for (const name of ['a', ' ', 'b', 'Enter']) expect(key(field, name)).toBe(true);
});
