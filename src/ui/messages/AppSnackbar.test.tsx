import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createMouseEvent } from '@/kit/overlays/testing/press';
import { resetSignedInStores } from '@/lib/BaseStore';
import { SnackbarStore } from '@/stores/SnackbarStore';
import AppSnackbar from './AppSnackbar';

beforeEach(() => {
  vi.useFakeTimers();
  render(<AppSnackbar />);
});
afterEach(() => {
  SnackbarStore.reset();
});

const show = (snackbar: Parameters<typeof SnackbarStore.setSnackbar>[0]) =>
  act(() => SnackbarStore.setSnackbar(snackbar));
const advance = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

it('shows each snackbar for the full duration, even if the same one is shown again', () => {
  const first = { message: 'first' };
  show(first);
  advance(14_000);
  show(first);
  advance(14_000);
  expect(screen.queryByText('first')).not.toBeNull();
  show({ message: 'second' });
  expect(screen.queryByText('first')).toBeNull();
  advance(15_000);
  expect(screen.queryByText('second')).toBeNull();
});

it('hides automatically even if the previous snackbar was closed while hovered', () => {
  show({ message: 'first' });
  fireEvent.pointerEnter(screen.getByText('first'));
  act(SnackbarStore.closeSnackbar);
  show({ message: 'second' });
  advance(15_000);
  expect(screen.queryByText('second')).toBeNull();
});

it('closes on a click elsewhere and on sign-out', () => {
  show({ message: 'request' });
  fireEvent.pointerDown(screen.getByText('request'));
  expect(screen.queryByText('request')).not.toBeNull();
  fireEvent.pointerDown(document.body);
  expect(screen.queryByText('request')).toBeNull();

  show({ message: 'request' });
  act(resetSignedInStores);
  expect(screen.queryByText('request')).toBeNull();
});

it('is a button only if it has a click handler, separate from its actions', () => {
  const open = vi.fn();
  const accept = vi.fn();
  show({ message: 'told' });
  expect(screen.queryByRole('button')).toBeNull();
  show({ message: 'asked', onClick: open, actions: [{ label: 'Accept', onClick: accept }] });
  fireEvent.click(screen.getByRole('button', { name: 'Accept' }));
  expect([accept.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);
  fireEvent.click(screen.getByRole('button', { name: 'asked' }));
  expect(open).toHaveBeenCalledOnce();
});

it('ignores a click on "Accept" that was meant for what the snackbar has just covered', () => {
  const tap = () =>
    ['pointerdown', 'click'].map((type) =>
      screen.getByRole('button', { name: 'Accept' }).dispatchEvent(createMouseEvent(type, 100, 1)),
    );
  for (const message of ['Anna wants to join', 'Bruno wants to join']) {
    show({ message, actions: [{ label: 'Accept', onClick: () => undefined }] });
    advance(200);
    expect(tap()).toEqual([false, false]);
    advance(1000);
    expect(tap()).toEqual([true, true]);
  }
});
