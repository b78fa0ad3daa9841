import { beforeEach, describe, expect, it, vi } from 'vitest';
import { resetSignedInStores } from '@/lib/BaseStore';
import { errorMessage, failureKind, isError } from '@/services/AppError';
import { session } from '@/services/session';
import { signOut } from '@/stores/auth/signOut';
import { ModalStore } from '@/stores/ModalStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { TrackingStore } from '@/stores/TrackingStore';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { isRegistrationCompleted, registerMissingInfo } from './registration';
import { SignUpStore } from './SignUpStore';

const sandbox = useSandbox();
const CHECK = '/mv-ums/ums/user/isRegistrationCompleted';
const PROMO = '/mv-retention/retention/isValidPromoCode';
const COMPLETION = '/mv-ums/ums/user/completeRegistration';
const info = { birthday: '1990-02-28', country: 'IT', promoCode: '' };

const respondFalse = (times: number) => sandbox.fault({ path: CHECK, status: 200, body: false, times });

async function skipTimers<Result>(result: Promise<Result>): Promise<Result> {
  await vi.runAllTimersAsync();
  return result;
}

beforeEach(async () => {
  resetSignedInStores();
  await sandbox.signIn('halfway@mivelo.test');
  vi.useFakeTimers();
});

describe('isRegistrationCompleted', () => {
  it('polls with the token of the new account, before the user is signed in', async () => {
    const token = await sandbox.signIn('newcomer@mivelo.test');
    session.setToken('');
    respondFalse(3);
    expect(await skipTimers(isRegistrationCompleted(token))).toBe(true);
    const checks = sandbox.requests(CHECK);
    expect(checks.map(({ headers }) => headers.authorization)).toEqual(Array(4).fill(`Bearer ${token}`));
  });

  it('treats the account as complete after ten negative responses', async () => {
    respondFalse(10);
    expect(await skipTimers(isRegistrationCompleted(session.token))).toBe(true);
    expect(sandbox.requests(CHECK)).toHaveLength(10);
  });

  it('returns an error without a server message when the request fails', async () => {
    sandbox.fault({ path: CHECK, drop: true });
    const response = await skipTimers(isRegistrationCompleted(session.token));
    expect([isError(response), errorMessage(response)]).toEqual([true, undefined]);
  });
});

describe('registerMissingInfo', () => {
  beforeEach(() => {
    NavigationStore.stack('/complete-sign-up');
    NavigationStore.block();
  });

  it('completes the account and opens the app', async () => {
    expect(await skipTimers(registerMissingInfo(info))).toBe(true);
    expect(sandbox.requests(COMPLETION)[0]?.body).toEqual({
      birthday: '1990-02-28',
      country3: 'IT',
      state: null,
      city: null,
      promoCode: null,
    });
    expect(UserStore.user).toMatchObject({ country: 'IT', birthday: '1990-02-28' });
    expect([NavigationStore.blocked, NavigationStore.history.at(-1)]).toEqual([false, '/trigger-redirect']);
  });

  it.each([
    ['the service has all data already', 'owner@mivelo.test'],
    ['the missing data are saved', 'halfway@mivelo.test'],
  ])('opens the app when %s, though the service never confirms it', async (_when, email) => {
    await sandbox.signIn(email);
    respondFalse(99);
    expect(await skipTimers(registerMissingInfo(info))).toBe(true);
    await vi.runOnlyPendingTimersAsync();
    expect([NavigationStore.blocked, UserStore.status.user]).toEqual([false, 'SUCCESS']);
    expect(NavigationStore.history.at(-1)).toBe('/trigger-redirect');
  });

  it('keeps the user on the page when the check fails', async () => {
    sandbox.fault({ path: CHECK, drop: true, times: 2 });
    const response = await skipTimers(registerMissingInfo(info));
    expect([isError(response), NavigationStore.blocked]).toEqual([true, true]);
    // The data have been saved, so submitting again is enough.
    expect(await skipTimers(registerMissingInfo(info))).toBe(true);
    expect(NavigationStore.blocked).toBe(false);
  });

  it('continues when the check times out', async () => {
    sandbox.fault({ path: CHECK, delay: 60_000, times: 9 });
    expect(await skipTimers(registerMissingInfo(info))).toBe(true);
  });

  it('returns the reason for a refusal', async () => {
    expect(await registerMissingInfo({ ...info, promoCode: 'NOPE' })).toBe(false);
    const refusal = await registerMissingInfo({ ...info, country: 'KP' });
    expect(errorMessage(refusal)).toBe('Server.Country not applicable');
    sandbox.fault({ path: COMPLETION, status: 429 });
    expect(failureKind(await registerMissingInfo(info))).toBe('busy');
    expect(NavigationStore.blocked).toBe(true);
  });

  it('shows invited users the value of the invitation', async () => {
    TrackingStore.set('referral', {
      createdAt: 5,
      referrer_id: '200101',
      tag: 'viral_loop',
      channel: 'link',
    });
    await skipTimers(registerMissingInfo({ ...info, promoCode: 'OLIVIA' }));
    await vi.waitFor(() => expect(ModalStore.isPending('standard')).toBe(true), 3000);
  });

  it('does not navigate after the user has signed out', async () => {
    respondFalse(2);
    const result = registerMissingInfo(info);
    await vi.advanceTimersByTimeAsync(1500);
    await signOut();
    await skipTimers(result);
    expect(NavigationStore.history).toEqual(['/login']);
  });
});

it('checkPromoCode resolves to the latest result when called twice', async () => {
  SignUpStore.set('promoCode', 'OLIVIA');
  sandbox.fault({ path: PROMO, delay: 1000 });
  sandbox.fault({ path: PROMO, delay: 2000 });
  const first = SignUpStore.checkPromoCode();
  void SignUpStore.checkPromoCode();
  expect(await skipTimers(first)).toMatchObject({ isValid: true });
});
