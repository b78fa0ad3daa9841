import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';

/** Why the payment provider refused something, by its code. It may have codes that nobody has told us of. */
export const reasonText = (code: string): string =>
  LanguageStore.get(runtimeKey(`StripeError.${code}`)) || LanguageStore.get('StripeError.failed_other');
