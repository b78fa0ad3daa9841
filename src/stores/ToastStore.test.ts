/*
 * Checks which toast each method of ToastStore shows and how long it stays. Fake timers replace
 * the clock, so the limit of 5000 ms is tested to the millisecond: still shown after 4999, gone
 * after one more. The store is shared by all tests and therefore reset before each one.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { resetSignedInStores } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { ToastStore } from './ToastStore';

beforeEach(() => {
  vi.useFakeTimers();
  ToastStore.reset();
});

const isShown = () => ToastStore.opacity === 1 && ToastStore.translateY === 0;

// The prefix is added only to keys with a dot, so "generic" stays as it is. An empty prefix
// switches it off, info adds its own, and warn adds none.
it.each([
  [() => ToastStore.error('Button.press'), false, 'red', 'Error.Button.press'],
  [() => ToastStore.error('generic'), false, 'red', 'generic'],
  [() => ToastStore.success('Touchable.clipboard'), true, 'violet', 'Success.Touchable.clipboard'],
  [
    () => ToastStore.success('DeleteAccountModal.delete', '', '', ''),
    true,
    'violet',
    'DeleteAccountModal.delete',
  ],
  [() => ToastStore.info('PostButton.ownedFull'), true, 'black', 'Info.PostButton.ownedFull'],
  [() => ToastStore.warn('Info.PostButton.submitted'), true, 'yellow', 'Info.PostButton.submitted'],
])('%s returns %s and shows a %s toast with %s', (show, result, color, hint) => {
  expect(show()).toBe(result);
  expect([isShown(), ToastStore.color, ToastStore.hint]).toEqual([true, color, hint]);
});

it('shows nothing without a text', () => {
  // The cast gets undefined past the type check. error and info reject anything but a string,
  // success and warn any falsy key.
  const missing = undefined as unknown as string;
  const results = [
    ToastStore.error(missing),
    ToastStore.success(''),
    ToastStore.warn(''),
    ToastStore.info(missing),
  ];
  expect([results.every(isError), isShown()]).toEqual([true, false]);
});

describe('the display time', () => {
  it('starts anew with each message', () => {
    ToastStore.error('first');
    vi.advanceTimersByTime(3000);
    ToastStore.info('second');
    // The first timer would have fired 2000 ms after the second message, well within this span.
    vi.advanceTimersByTime(4999);
    expect(isShown()).toBe(true);
    vi.advanceTimersByTime(1);
    expect(isShown()).toBe(false);
  });

  it("isn't shortened by the timer of an earlier message", () => {
    ToastStore.error('first');
    vi.advanceTimersByTime(3000);
    resetSignedInStores();
    expect(isShown()).toBe(false);
    ToastStore.error('Auth.expiredToken');
    vi.advanceTimersByTime(4999);
    expect(isShown()).toBe(true);
  });

  it('starts when the app is visible', () => {
    ToastStore.setAppHidden(true);
    ToastStore.success('PostPayment.pay');
    // No timer runs while the app is hidden. Becoming visible starts the full 5000 ms, however
    // long the message has waited.
    vi.advanceTimersByTime(60_000);
    ToastStore.setAppHidden(false);
    vi.advanceTimersByTime(4999);
    expect(isShown()).toBe(true);
    vi.advanceTimersByTime(1);
    expect(isShown()).toBe(false);
  });

  it('has a default when 0 is passed', () => {
    // Default parameters replace only undefined, so 0 reaches the store as the display time, and
    // animate falls back to 5000.
    ToastStore.error('first', undefined, undefined, undefined, 0);
    vi.advanceTimersByTime(4999);
    expect(isShown()).toBe(true);
  });
});
