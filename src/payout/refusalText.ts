import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey, type TextKey } from '@/i18n/Texts';
import { failureText } from '@/services/failureText';

/** Message for an error code of the payment provider. The services send the codes in capitals. */
const providerMessage = (code: string) => LanguageStore.get(runtimeKey(`Errors.${code.toLowerCase()}`));

/**
 * Returns the message for a failed request about the user's payout account. Prefers the payment provider's
 * own message; `fallback` is used if the response has no reason.
 */
export const refusalText = (failure: unknown, fallback?: TextKey): string =>
  failureText(failure, fallback && LanguageStore.get(fallback), providerMessage);
