import { expect, it } from 'vitest';
import { getDiscountedPostPrice } from '@/services/groups/promoPricing';
import { createSandbox } from '../app.ts';
import { moneyStoryIds, RITA } from '../seeds/moneyStories.ts';
import { state } from '../state.ts';
import { issueToken } from '../tokens.ts';

const app = createSandbox();

async function ask(path: string, body?: unknown) {
  const headers = { Authorization: `Bearer ${issueToken(RITA)}` };
  const reply = await app.request(path, {
    method: body ? 'POST' : 'GET',
    headers,
    body: JSON.stringify(body),
  });
  return reply.json();
}

it.each(['discountOnPrice', 'discountOnFee', 'discountOnBoth', 'noDiscount'] as const)(
  'charges what the app shows: %s',
  async (story) => {
    const sharingPostId = moneyStoryIds[story];
    const { details, promoTokensReservationId } = await ask(
      `/mv-network/network/sharingPost/${sharingPostId}`,
    );
    const { priceWithFee, fee, frequency } = details;
    const tokens = promoTokensReservationId
      ? await ask(`/mv-retention/retention/tokens/users/reserved/${promoTokensReservationId}`)
      : await ask('/mv-retention/retention/tokens/payment', { totalAmount: priceWithFee, fee, frequency });
    const shown = getDiscountedPostPrice({ monthlyPrice: priceWithFee, feePrice: fee, frequency }, tokens);

    await ask('/mv-network/network/requests/paySharingRequest', { sharingPostId, idempotencyId: story });
    expect(state.ledger.at(-1)).toMatchObject({
      groupId: sharingPostId,
      amount: Math.round(shown.value * 100),
    });
    expect(shown.value < priceWithFee.value).toBe(story !== 'noDiscount');
  },
);
