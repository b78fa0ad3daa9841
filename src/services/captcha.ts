import type { Configurations } from './records';
import { remoteSettings } from './remoteSettings';
import { settings } from './settings';

/** "EXPIRED" means that there is no token and the request must not be sent. The status is empty with the captcha off. */
export interface CaptchaResult {
  status: 'SUCCESS' | 'EXPIRED' | '';
  token?: string;
}

/** Whether a form needs a captcha, as the operator has set it; undefined while nobody knows. */
export function needsCaptcha(
  form: 'login' | 'cardForm',
  configurations: Configurations | null | undefined,
): boolean | undefined {
  const exempt = settings.CAPTCHA_OFF_USER_AGENT;
  if (exempt && navigator.userAgent.includes(exempt)) return false;
  return remoteSettings.flag(configurations, `frontEnd.public.${form}.recaptcha.enabled`, false);
}

/** The services want the header even where the captcha is switched off. */
export const captchaHeader = (token = 'none') => ({ 'Captcha-Token': token });
