import { captchaHeader } from '@/services/captcha';
import { fetchFinancial } from '@/services/fetchers';
import { withIdempotencyId } from '@/services/idempotency';
import { dispatchPixel } from '@/services/pixel';
import { makeStale } from '@/services/sharedData';
import { isRecaptchaEnabled } from '../data/isRecaptchaEnabled';
import { recordStep } from '../data/recordStep';
import { getRecaptcha } from '../fields/captcha/getRecaptcha';
import type { Captcha } from '../fields/captcha/renderCaptcha';
import type { PaymentClient } from './paymentProvider';
import { takeCard } from './takeCard';

const saveFirst = (method: string, headers: Record<string, string>) =>
  fetchFinancial(
    '/saveCard',
    { method: 'POST', body: method, headers: { 'Content-Type': 'text/plain', ...headers } },
    { noDefaultHeader: true },
  );

/** Each card that is read has an id of its own, and each of them is another replacement. */
const replace = (paymentMethodId: string, headers: Record<string, string>) =>
  withIdempotencyId({ purpose: 'card', asked: paymentMethodId }, (idempotencyId) => {
    const body = JSON.stringify({ idempotencyId, paymentMethodId });
    return fetchFinancial('/changeCard', { method: 'POST', body, headers });
  });

/** Keeps the card in the provider's fields as the one that pays. Raises the provider's error, or the service's. */
export async function saveTypedCard(
  client: PaymentClient | undefined,
  captcha: Captcha | undefined,
  hasCard: boolean,
): Promise<void> {
  recordStep('insert_credit_card');
  const mustPass = (await isRecaptchaEnabled()) ?? true;
  const { token } = mustPass && captcha ? await getRecaptcha(captcha) : {};
  const { secret } = await fetchFinancial<{ secret: string }>('/getClientSecretForCardSetupV2');
  const { method, error } = await takeCard(client, secret);
  if (!method) throw error ?? new Error('The payment provider was not reached');
  await (hasCard ? replace : saveFirst)(method, captchaHeader(token));
  makeStale('/findCard');
  if (hasCard) return;
  dispatchPixel('save-card');
  recordStep('credit_card_saved');
}
