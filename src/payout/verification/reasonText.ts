import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';

/** Message for one of the payment provider's error codes. Unknown codes get a general message. */
export const reasonText = (code: string): string =>
  LanguageStore.get(runtimeKey(`StripeError.${code}`)) || LanguageStore.get('StripeError.failed_other');
