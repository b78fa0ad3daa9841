import { afterEach, expect, it } from 'vitest';
import { settings } from '@/services/settings';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { isRecaptchaEnabled } from './isRecaptchaEnabled';

const sandbox = useSandbox();
const path = '/mv-ums/ums/getConfigurations';
const KEY = 'frontEnd.public.cardForm.recaptcha.enabled';

afterEach(() => {
  settings.CAPTCHA_OFF_USER_AGENT = '';
});

it.each([
  [{ [KEY]: '1' }, '', true],
  [{ [KEY]: '0' }, '', false],
  [{}, '', false],
  [{ [KEY]: '1' }, 'HappyDOM', false],
])('with the settings %j and the exempt user agent "%s", returns %s', async (body, exempt, isOn) => {
  settings.CAPTCHA_OFF_USER_AGENT = exempt;
  sandbox.fault({ path, status: 200, body });
  expect(await isRecaptchaEnabled()).toBe(isOn);
});

it('returns undefined while the service is down', async () => {
  sandbox.fault({ path, status: 503 });
  expect(await isRecaptchaEnabled()).toBeUndefined();
});
