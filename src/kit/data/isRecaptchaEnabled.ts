import { needsCaptcha } from '@/services/captcha';
import { fetchUms } from '@/services/fetchers';
import type { Configurations } from '@/services/records';

/** Whether saving a card requires a captcha. Never cached. Resolves to undefined when the request fails. */
export async function isRecaptchaEnabled(): Promise<boolean | undefined> {
  const configurations = await fetchUms<Configurations>('/getConfigurations').catch(() => null);
  return needsCaptcha('cardForm', configurations);
}
