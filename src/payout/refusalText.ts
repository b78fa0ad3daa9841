import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey, type TextKey } from '@/i18n/Texts';
import { failureText } from '@/services/failureText';

/** The payment provider's words for one of its codes, which the services write in capitals. */
const providerWords = (code: string) => LanguageStore.get(runtimeKey(`Errors.${code.toLowerCase()}`));

/**
 * Why something failed about the user's account with the payment provider, in the provider's words where the reason is one
 * of its codes. `general` says what failed while nobody gives a reason.
 */
export const refusalText = (failure: unknown, general?: TextKey): string =>
  failureText(failure, general && LanguageStore.get(general), providerWords);
