import { StripeStore } from '@/checkout/StripeStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import type { ErrorValue } from '@/services/AppError';
import { ToastStore } from '@/stores/ToastStore';

/** Why somebody can't get money from members yet: the payment provider has reasons of its own. */
export async function tellNoAccount(failure: ErrorValue): Promise<false> {
  if (failure.code) await StripeStore.bringWords().catch(console.warn);
  const key = `Error.Stripe.${failure.code?.toLowerCase()}`;
  return failure.code && LanguageStore.get(runtimeKey(key))
    ? ToastStore.error(key, undefined, undefined, '')
    : ToastStore.failure(failure, 'CreateStore.publish.generic');
}
