import { needsCaptcha } from '@/services/captcha';
import { fetchUms } from '@/services/fetchers';
import type { Configurations } from '@/services/records';

/** Whether a card may only be saved after a captcha. Asked anew every time; undefined when the service doesn't say. */
export async function isRecaptchaEnabled(): Promise<boolean | undefined> {
  const configurations = await fetchUms<Configurations>('/getConfigurations').catch(() => null);
  return needsCaptcha('cardForm', configurations);
}
