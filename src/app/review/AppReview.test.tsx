import '../../../sandbox/testing/phone';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Link, MemoryRouter } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { LanguageStore } from '@/i18n/LanguageStore';
import { discardPendingResponses } from '@/lib/latestOnly';
import { session, userOf } from '@/services/session';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import AppReview from './AppReview';
import './ReviewDialog';

const sandbox = useSandbox();
const RATE = '/mv-feedback/feedback/rating/rateEntity';
const HAS_RATED = '/mv-feedback/feedback/rating/hasUserRatedEntity';
const DAY = 86_400_000;

const storedNumber = (name: string) => JsonStorage.get<number>(`AppReview.${name}`);
const advance = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const isOpen = () => screen.queryByRole('dialog', { name: 'Do you like Mivelo?' }) !== null;

const appElement = (
  <MemoryRouter>
    <AppReview />
    <Link to="/post/5">a message</Link>
  </MemoryRouter>
);

/** Renders the app for a signed-in user, and waits until it has checked for an earlier rating. */
async function start() {
  const app = render(appElement);
  const requestCount = sandbox.requests(HAS_RATED).length + 1;
  await vi.waitFor(() => expect(sandbox.requests(HAS_RATED).at(requestCount - 1)?.status).toBeDefined());
  await advance(100);
  return app;
}

beforeEach(async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('member@mivelo.test');
  // Loads the storage plugin before the timers are faked.
  await storedNumber('count');
  vi.useFakeTimers({ shouldAdvanceTime: true });
});
afterEach(() => {
  vi.useRealTimers();
  discardPendingResponses();
  ModalStore.reset();
  ToastStore.reset();
});

it('asks five seconds after the fifth start, and again five days after "Maybe later"', async () => {
  for (let starts = 1; starts <= 4; starts += 1) {
    const { unmount } = await start();
    await advance(6000);
    expect([isOpen(), await storedNumber('count')]).toEqual([false, starts]);
    unmount();
  }
  const fifth = await start();
  await advance(4000);
  expect(isOpen()).toBe(false);
  await advance(1000);
  expect(isOpen()).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Maybe later' }));
  await advance(500);
  expect([isOpen(), await storedNumber('later')]).toEqual([false, 1]);
  fifth.unmount();

  vi.setSystemTime(Date.now() + 5 * DAY - 60_000);
  await sandbox.signIn('member@mivelo.test');
  const sixth = await start();
  await advance(6000);
  expect(isOpen()).toBe(false);
  sixth.unmount();
  vi.setSystemTime(Date.now() + 60_000);
  await start();
  await advance(6000);
  expect(isOpen()).toBe(true);
});

it.each([
  ['a user who has postponed it five times', async () => JsonStorage.set('AppReview.later', 5), 10],
  ['a user who has rated the app', async () => Object.assign(sandbox.state.appRatings, { 200102: 3 }), 9],
])("doesn't ask %s", async (_who, arrange, expectedCount) => {
  await JsonStorage.set('AppReview.count', 9);
  await arrange();
  await start();
  await advance(6000);
  expect([isOpen(), await storedNumber('count')]).toEqual([false, expectedCount]);
});

it("doesn't count a renewed token as another start", async () => {
  const { rerender } = await start();
  const renewedToken = session.token.replace(/\.[^.]*$/, '.renewed');
  expect(userOf(renewedToken)).toBe(userOf(session.token));
  act(() => session.setToken(renewedToken));
  await advance(500);
  rerender(appElement);
  await advance(500);
  expect([await storedNumber('count'), sandbox.requests(HAS_RATED).length]).toEqual([1, 1]);
});

it('waits until no other dialog is open', async () => {
  await JsonStorage.set('AppReview.count', 4);
  ModalStore.pending('howWallet');
  await start();
  await advance(6000);
  expect(isOpen()).toBe(false);
  act(() => ModalStore.idle('howWallet'));
  await advance(5000);
  expect(isOpen()).toBe(true);
});

it('closes when the user navigates to another page', async () => {
  await JsonStorage.set('AppReview.count', 4);
  await start();
  await advance(5000);
  expect(isOpen()).toBe(true);
  fireEvent.click(screen.getByText('a message'));
  await advance(6000);
  expect(isOpen()).toBe(false);
});

it('closes once the rating is saved', async () => {
  await JsonStorage.set('AppReview.count', 4);
  await start();
  await advance(5000);
  fireEvent.change(screen.getByRole('slider'), { target: { value: 3 } });
  fireEvent.click(screen.getByRole('button', { name: 'SEND' }));
  await waitFor(() => expect(isOpen()).toBe(false));
});

describe.each([
  [3, 0],
  [4, 1],
])('%i stars', (stars, visitsToStore) => {
  it(`open the app store ${visitsToStore} times, after they are saved`, async () => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    await JsonStorage.set('AppReview.count', 4);
    await start();
    await advance(5000);
    const send = screen.getByRole<HTMLButtonElement>('button', { name: 'SEND' });
    expect(send.disabled).toBe(true);
    fireEvent.change(screen.getByRole('slider'), { target: { value: stars } });

    sandbox.fault({ path: RATE, status: 503 });
    fireEvent.click(send);
    fireEvent.click(send);
    await waitFor(() => expect(ToastStore.hint).toBe('Error.AppReview.rate'));
    expect([isOpen(), screen.getByRole<HTMLInputElement>('slider').value]).toEqual([true, String(stars)]);

    sandbox.fault({ path: RATE, lose: true });
    await waitFor(() => expect(send.ariaBusy).not.toBe('true'));
    fireEvent.click(send);
    await waitFor(() => expect(isOpen()).toBe(false));
    expect(sandbox.requests(RATE)).toHaveLength(2);
    expect(Object.values(sandbox.state.appRatings)).toEqual([stars]);
    await advance(100);
    expect(open).toHaveBeenCalledTimes(visitsToStore);
  });
});
