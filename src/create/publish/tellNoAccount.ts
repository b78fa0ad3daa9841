import { StripeStore } from '@/card/StripeStore';
import type { ErrorValue } from '@/services/AppError';
import { ToastStore } from '@/stores/ToastStore';

/** Why somebody can't get money from members yet: the payment provider has reasons of its own. */
export async function tellNoAccount(failure: ErrorValue): Promise<false> {
  const reason = await StripeStore.reason(failure.code);
  return reason
    ? ToastStore.error(reason, undefined, undefined, '')
    : ToastStore.failure(failure, 'CreateStore.publish.generic');
}
