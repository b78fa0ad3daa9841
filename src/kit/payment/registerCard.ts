import type { StripeError } from '@stripe/stripe-js';
import type { PaymentClient } from './paymentProvider';

/**
 * Registers the card in the provider's fields, which have to stay mounted until the request has started.
 * Resolves to the id of the payment method or the provider's error, or to neither if the provider can't be
 * reached.
 */
export async function registerCard(
  client: PaymentClient | undefined,
  clientSecret: string,
): Promise<{ method?: string; error?: StripeError }> {
  const card = client?.elements.getElement('cardNumber');
  if (!client || !card) return {};
  try {
    const payment = { payment_method: { card } };
    const { setupIntent, error } = await client.provider.confirmCardSetup(clientSecret, payment);
    const method = setupIntent?.payment_method;
    return typeof method === 'string' ? { method } : { error };
  } catch (failure) {
    // The provider throws unexpected errors, such as for unmounted fields, instead of returning them.
    console.warn('Payment provider error', failure);
    return {};
  }
}
