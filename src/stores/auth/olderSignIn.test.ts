import { beforeEach, describe, expect, it } from 'vitest';
import { isError } from '@/services/AppError';
import { session } from '@/services/session';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { TrackingStore } from '../TrackingStore';
import {
  emailLogin,
  facebookLogin,
  getEndpointWithParams,
  googleLogin,
  signUp,
  v2Login,
  v2Signup,
  v2SocialLogin,
} from './olderSignIn';
import { updatePassword } from './passwords';

const sandbox = useSandbox();
const credentials = { email: 'owner@mivelo.test', password: 'Mivelo2026' };
const nina = { name: 'Nina', surname: 'Rossi', email: 'nina@mivelo.test', password: 'Segreta2026' };

beforeEach(() => TrackingStore.reset());

describe('The legacy sign-in requests', () => {
  it.each([
    ['by e-mail', () => emailLogin(credentials.email, credentials.password)],
    [
      'by e-mail, with a captcha',
      () => v2Login(credentials, 'human', { postReferrer: 7, tokenReferrer: '' }),
    ],
    ['with Google', googleLogin],
    ['with Facebook', facebookLogin],
    [
      'with a token of Google',
      () => v2SocialLogin({ provider: 'GOOGLE', token: sandbox.state.socialPeople[0]?.token }),
    ],
    ['with a new account', () => signUp({ ...nina, policy: true, newsletter: false })],
  ])('sign in %s, and leave the session to the caller', async (_case, logIn) => {
    sandboxOutside.account = logIn === facebookLogin ? 'Marco' : 'Olivia';
    expect(await logIn()).toMatchObject({ token: expect.any(String) });
    expect(session.token).toBe('');
  });

  it('send the referrer, and omit parameters without a value', async () => {
    expect(getEndpointWithParams('auth')).toBe('auth');
    expect(getEndpointWithParams('auth', { postReferrer: 7, tokenReferrer: '' })).toBe('auth?postReferrer=7');
  });

  it('start the session of a new account', async () => {
    const { email, password, ...names } = nina;
    const record = {
      ...names,
      email,
      policy: true,
      credentials: { provider: 'INTERNAL', username: email, password },
    };
    expect(isError(await v2Signup({ ...record, policy: false }, 'human'))).toBe(true);
    expect(session.token).toBe('');
    await v2Signup(record, 'human');
    expect(session.token).toBeTruthy();
  });
});

it('updatePassword requires the current password', async () => {
  await sandbox.signIn(credentials.email);
  expect(await updatePassword('wrong', 'Another2026')).toBe(false);
  expect(await updatePassword(credentials.password, 'Another2026')).toBe(true);
  expect(isError(await emailLogin(credentials.email, 'Another2026'))).toBe(false);
});
