import { beforeEach, describe, expect, it } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { UserStore } from '../UserStore';
import { recaptcha } from './recaptcha';

const sandbox = useSandbox();
const SETTINGS = '/mv-ums/ums/getPublicConfigurations';

beforeEach(() => {
  UserStore.reset();
});

it('returns a token while a screen loads the settings at the same time', async () => {
  sandbox.state.configurations['frontEnd.public.login.recaptcha.enabled'] = '1';
  const unmount = recaptcha.mount(async () => ({ status: 'SUCCESS', token: 'passed' }));
  const result = recaptcha.getForGuest();
  void UserStore.getPublicConfigurations();
  expect(await result).toEqual({ status: 'SUCCESS', token: 'passed' });
  unmount();
});

describe('While it is unknown whether a captcha is required', () => {
  it.each([
    ['is sent if there is one', async () => ({ status: 'SUCCESS', token: 'passed' }) as const, 'passed'],
    ['is optional', () => Promise.reject(new Error('The captcha service failed')), undefined],
  ])('the token %s', async (_case, run, token) => {
    sandbox.fault({ path: SETTINGS, status: 503, times: 9 });
    const unmount = recaptcha.mount(run);
    const result = await recaptcha.getForGuest();
    expect([result.status === 'EXPIRED', result.token]).toEqual([false, token]);
    unmount();
  });

  it('a blocked captcha is not waited for', async () => {
    sandbox.fault({ path: SETTINGS, status: 503, times: 9 });
    recaptcha.block();
    expect(await recaptcha.getForGuest()).toEqual({ status: '' });
  });
});
