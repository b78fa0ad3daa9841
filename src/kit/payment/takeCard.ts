import type { StripeError } from '@stripe/stripe-js';
import type { PaymentClient } from './paymentProvider';

/**
 * Has the provider take the card that stands in its three fields, which have to stay on the page until this has begun. Gives
 * what the services know the card by, or why it isn't taken; neither when the provider wasn't reached.
 */
export async function takeCard(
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
    // It raises what it never expected, such as fields that have left the page.
    console.warn('The payment provider failed', failure);
    return {};
  }
}
