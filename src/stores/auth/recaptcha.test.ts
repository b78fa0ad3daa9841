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
  const leave = recaptcha.mount(async () => ({ status: 'SUCCESS', token: 'passed' }));
  const pressed = recaptcha.getForGuest();
  void UserStore.getPublicConfigurations();
  expect(await pressed).toEqual({ status: 'SUCCESS', token: 'passed' });
  leave();
});

describe('While it is unknown whether a captcha is required', () => {
  it.each([
    ['is sent if there is one', async () => ({ status: 'SUCCESS', token: 'passed' }) as const, 'passed'],
    ['is optional', () => Promise.reject(new Error('The captcha service failed')), undefined],
  ])('the token %s', async (_what, run, token) => {
    sandbox.fault({ path: SETTINGS, status: 503, times: 9 });
    const leave = recaptcha.mount(run);
    const passed = await recaptcha.getForGuest();
    expect([passed.status === 'EXPIRED', passed.token]).toEqual([false, token]);
    leave();
  });

  it('a blocked captcha is not waited for', async () => {
    sandbox.fault({ path: SETTINGS, status: 503, times: 9 });
    recaptcha.block();
    expect(await recaptcha.getForGuest()).toEqual({ status: '' });
  });
});
