import { expect, it } from 'vitest';
import { lazySettings } from '@/services/lazySettings';
import { answerBank, findPaymentInput, typeCard } from '../testing/paymentFields.ts';
import { useSandbox } from '../testing/useSandbox.ts';

/**
 * Failures arrive as `error` in a resolved promise, so the tests read that field instead of
 * catching.
 */
interface PaymentResponse {
  setupIntent?: { payment_method: string };
  paymentIntent?: { status: string };
  error?: { code?: string; type: string; message: string };
}

interface PaymentClient {
  elements: (options?: object) => { create: (type: string) => { mount: (place: Element) => void } };
  handleCardSetup: (secret: string) => Promise<PaymentResponse>;
}

const sandbox = useSandbox();

async function openFields(locale = 'en'): Promise<PaymentClient> {
  const script = Object.assign(document.createElement('script'), { src: lazySettings.STRIPE_SCRIPT });
  await new Promise((resolve) => {
    // Set before the script is added, so the load event can't be missed.
    script.onload = resolve;
    document.head.append(script);
  });
  const client = (window as unknown as { Stripe: (key: string) => PaymentClient }).Stripe('key');
  const elements = client.elements({ locale });
  document.body.replaceChildren();
  for (const type of ['cardNumber', 'cardExpiry', 'cardCvc']) {
    const container = document.createElement('div');
    // The container joins the page before the field is mounted in it.
    document.body.append(container);
    elements.create(type).mount(container);
  }
  await findPaymentInput('Security code');
  return client;
}

it('returns a payment method, or an error in the page’s language', async () => {
  const client = await openFields('it');
  // Registers the secret that `save` sends.
  sandbox.state.cardSetups = ['seti_1_secret_1'];
  const save = () => client.handleCardSetup('seti_1_secret_1');
  expect((await save()).error).toMatchObject({ code: 'incomplete_number', type: 'validation_error' });

  await typeCard('4000000000000002');
  expect((await save()).error).toEqual({
    code: 'card_declined',
    type: 'card_error',
    message: 'La carta è stata rifiutata.',
  });

  await typeCard('4000002500003155');
  // Not awaited yet: the promise stays open until the bank's question is answered, so awaiting it
  // here would block the test.
  const refusedSetup = save();
  await answerBank('Refuse');
  expect((await refusedSetup).error?.code).toBe('setup_intent_authentication_failure');

  // Drops one request. The next `save` uses the same typed card and gets through.
  sandbox.fault({ path: '/_sandbox/outside/payment/setup', drop: true });
  expect((await save()).error?.type).toBe('api_connection_error');

  const savedSetup = save();
  await answerBank('Confirm');
  const method = (await savedSetup).setupIntent?.payment_method ?? '';
  expect(sandbox.state.paymentMethods[method]).toMatchObject({ last4: '3155', expMonth: 11, expYear: 2031 });
});

// Unlike a declined card, missing fields reject the promise.
it('throws if the card fields are no longer on the page', async () => {
  const client = await openFields();
  document.body.replaceChildren();
  await expect(client.handleCardSetup('seti_1_secret_1')).rejects.toThrow('on the page');
});
