/*
 * Exercises AuthClient against the sandbox: the requests it sends, the session it stores and the
 * failures it throws. All tests share the one AuthClient instance, so listeners and sessions
 * outlast a test unless it removes them or signs out. Storage is written through a queue that
 * signIn and signOut don't wait for, which is why the tests poll or pause before they look at it.
 */
import { describe, expect, it, vi } from 'vitest';
import { SecureStorage } from '@/device/secureStorage';
import { sleep } from '@/lib/sleep';
import { failureKind } from '@/services/AppError';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { AuthClient } from './AuthClient';

const AUTH = '/mv-ums/ums/auth';
const SIGN_UP = '/mv-ums/ums/user/v2/create';
const KEY = 'AuthClient__Session';

const sandbox = useSandbox();
const logIn = () =>
  AuthClient.signIn(
    { provider: 'INTERNAL', username: 'owner@mivelo.test', password: 'Mivelo2026' },
    { recaptchaToken: 'human', params: { postReferrer: 12, tokenReferrer: 'a b' } },
  );
/**
 * The tests take a rejection of this promise as the sign that no session is stored.
 */
const readStoredSession = () => SecureStorage.get({ key: KEY }).then(({ value }) => JSON.parse(value));

describe('AuthClient', () => {
  it('signs in by e-mail address and sends the referrer', async () => {
    const { token } = await logIn();
    expect(token).toBeTruthy();
    expect(sandbox.requests(AUTH)).toMatchObject([
      {
        query: { postReferrer: '12', tokenReferrer: 'a b' },
        headers: { 'captcha-token': 'human' },
        body: { email: 'owner@mivelo.test' },
      },
    ]);
  });

  it('uses the authorize endpoint for social providers', async () => {
    const credentials = { provider: 'GOOGLE', token: 'from Google' } as const;
    // The outcome of the log-in doesn't matter here beyond being a failure with a status. The
    // point is which endpoint was called, and that the captcha header is sent even without a
    // captcha token.
    await expect(AuthClient.signIn(credentials)).rejects.toMatchObject({ status: expect.any(Number) });
    expect(sandbox.requests('/mv-ums/ums/user/v2/authorize')).toMatchObject([
      { headers: { 'captcha-token': 'none' } },
    ]);
  });

  // The same body serves both calls: readSession treats an error next to a token as a refusal only
  // when the action is a sign-in.
  it('accepts an error next to the token after a sign-up, but not after a log-in', async () => {
    const response = { status: 200, body: { token: 'new', error: 'MAIL_NOT_SENT' } };
    sandbox.fault({ path: SIGN_UP, ...response });
    expect(await AuthClient.signUp({ name: 'Nina' })).toMatchObject({ token: 'new' });
    sandbox.fault({ path: AUTH, ...response });
    await expect(logIn()).rejects.toMatchObject({ message: 'MAIL_NOT_SENT' });
    AuthClient.signOut();
  });

  it('keeps the session in secure storage until the sign-out', async () => {
    const session = await logIn();
    await vi.waitFor(async () => expect(await readStoredSession()).toEqual(session));
    expect(JSON.stringify(localStorage)).not.toContain(session.token);
    AuthClient.signOut();
    await vi.waitFor(() => expect(readStoredSession()).rejects.toThrow());
    expect(AuthClient.session).toBeUndefined();
  });

  it('stores nothing when the sign-out follows immediately', async () => {
    await logIn();
    AuthClient.signOut();
    // Gives the queued write and the removal after it time to finish. Polling could succeed too
    // early, before the write had even started.
    await sleep(20);
    await expect(readStoredSession()).rejects.toThrow();
  });

  // Each row holds the simulated fault, the fields expected on the thrown error and its failure
  // kind. A body that isn't JSON adds no fields, so only the status remains. The body's error
  // becomes the message only with a successful status: 200 with X gives the message X, while 401
  // just copies the error field.
  it.each([
    [
      { status: 401, body: { error: 'PasswordExpired' } },
      { status: 401, error: 'PasswordExpired' },
      'refused',
    ],
    [{ status: 429, body: 'slow down' }, { status: 429 }, 'busy'],
    [{ status: 502, body: '<html>' }, { status: 502 }, 'unanswered'],
    [{ status: 200, body: { error: 'X' } }, { status: 200, error: 'X', message: 'X' }, 'refused'],
    [{ status: 200, body: {} }, { status: 200 }, 'refused'],
    [{ drop: true }, { message: 'Failed to fetch' }, 'unanswered'],
  ])('rejects after %j', async (fault, expected, kind) => {
    const listener = vi.fn();
    const subscription = AuthClient.onAuthStateChange(listener);
    // Sign-up has to fail in the same way, even for status 200 with an error, because none of
    // these bodies contains a token.
    for (const [path, attempt] of [
      [AUTH, logIn],
      [SIGN_UP, () => AuthClient.signUp({ name: 'Nina' })],
    ] as const) {
      sandbox.fault({ path, ...fault });
      const failure = await attempt().catch((reason) => reason);
      expect(failure).toMatchObject(expected);
      expect(failureKind(failure)).toBe(kind);
    }
    expect(listener).not.toHaveBeenCalled();
    subscription.remove();
    AuthClient.signOut();
    // Listeners are called synchronously during signOut, so a listener that was still registered
    // would already have been called by now.
    expect(listener).not.toHaveBeenCalled();
  });
});
