import { expect, it } from 'vitest';
import { getDiscountedPostPrice, tokensForGroup } from '@/services/groups/promoPricing';
import { createSandbox } from '../app.ts';
import { newPromoToken } from '../seeds/newPromoToken.ts';
import { MARCO, RITA } from '../seeds/personIds.ts';
import { moneyStoryIds, storyIds } from '../seeds/storyIds.ts';
import { resetState, state } from '../state.ts';
import { send } from '../testing/send.ts';
import { issueToken } from '../tokens.ts';

const app = createSandbox();
const REQUESTS = '/mv-network/network/requests';

const request = async (path: string, body?: unknown, accountId = RITA) =>
  (await send(app, path, { body, token: issueToken(accountId) })).body;

it.each(['discountOnPrice', 'discountOnFee', 'discountOnBoth', 'noDiscount'] as const)(
  'charges the price shown in lists and on the group page: %s',
  async (story) => {
    resetState();
    // Adds a discount for all groups to those that are reserved for a single group.
    state.promoTokens.push(
      newPromoToken({
        accountId: RITA,
        userPromotionId: 1,
        promoTag: 'viral_loop',
        amount: { value: 1, currency: 'EUR' },
      }),
    );
    const sharingPostId = moneyStoryIds[story];
    const { details, promoTokensReservationId } = await request(
      `/mv-network/network/sharingPost/${sharingPostId}`,
    );
    const { priceWithFee, fee, frequency } = details;
    const tokens = promoTokensReservationId
      ? await request(`/mv-retention/retention/tokens/users/reserved/${promoTokensReservationId}`)
      : await request('/mv-retention/retention/tokens/payment', {
          totalAmount: priceWithFee,
          fee,
          frequency,
        });
    const price = { monthlyPrice: priceWithFee, feePrice: fee, frequency };
    const shownPrice = getDiscountedPostPrice(price, tokens);
    const allTokens = await request('/mv-retention/retention/tokens/getPromoTokensForFirstPayment');
    expect(getDiscountedPostPrice(price, tokensForGroup(allTokens, sharingPostId))).toEqual(shownPrice);

    await request(`${REQUESTS}/paySharingRequest`, { sharingPostId, idempotencyId: story });
    expect(state.ledger.at(-1)).toMatchObject({
      groupId: sharingPostId,
      amount: Math.round(shownPrice.value * 100),
    });
    expect(shownPrice.value < priceWithFee.value).toBe(story !== 'noDiscount');
  },
);

it.each([
  ['pays one of them', undefined, [199, 372]],
  ['is free again once the first is refused', 'card_declined', [307]],
])('with two concurrent renewals, a coupon %s', async (_, refusal, amounts) => {
  resetState();
  state.promoTokens = [
    newPromoToken({
      accountId: MARCO,
      userPromotionId: 1,
      promoTag: 'refund_token',
      amount: { value: 0.65, currency: 'EUR' },
      discountOn: 'FEE',
      discountFor: 'ALL',
    }),
  ];
  const pay = (sharingPostId: number) =>
    request(`${REQUESTS}/paySharingRequest`, { sharingPostId, idempotencyId: `${sharingPostId}` }, MARCO);
  const check = async (id: string) =>
    (await request(`${REQUESTS}/checkPaySharingRequests/${id}`, undefined, MARCO)).status;
  const ledgerLength = state.ledger.length;
  state.nextPayment = { waits: 1, ...(refusal && { refusal }) };
  const first = await pay(storyIds.toRenew);
  if (refusal) expect(await check(first)).toBe('FAILED');
  await pay(storyIds.toRemind);
  if (!refusal) expect(await check(first)).toBe('SUCCESS');
  expect(
    state.ledger
      .slice(ledgerLength)
      .map(({ amount }) => amount)
      .sort(),
  ).toEqual(amounts);
});
