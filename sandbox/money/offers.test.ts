import { beforeEach, expect, it } from 'vitest';
import { createSandbox } from '../app.ts';
import { offerStoryIds } from '../seeds/storyIds.ts';
import { resetState, state } from '../state.ts';
import { grantFeature } from '../testing/grantFeature.ts';
import { send } from '../testing/send.ts';
import { issueToken } from '../tokens.ts';

const FRANCA = 200_141;
const GINO = 200_142;
const LIA = 200_143;

const app = createSandbox();
beforeEach(() => resetState());

const request = (accountId: number, path: string, body?: unknown) =>
  send(app, path, { body, token: issueToken(accountId) });

const RETENTION = '/mv-retention/retention';
const FINANCIAL = '/mv-financial/financial';
const PAY = '/mv-network/network/requests/paySharingRequest';
const PENDING_OFFER_PATH = `${RETENTION}/cross_selling_promo/hasCrossSellingPromoInPending`;
const TOKEN_TO_USE_PATH = `${RETENTION}/hasPromoTokenToUse`;

it('turns the offer of a second group into a promo token, unless the offer has expired', async () => {
  expect((await request(GINO, PENDING_OFFER_PATH)).body).toMatchObject({
    status: 'PENDING',
    sharingPostId: offerStoryIds.earnsSecond,
  });
  expect((await request(GINO, TOKEN_TO_USE_PATH)).body).toEqual({ active: false });
  await request(GINO, PAY, { sharingPostId: offerStoryIds.earnsSecond, idempotencyId: 'one' });
  expect((await request(GINO, PENDING_OFFER_PATH)).body).toEqual({});
  expect((await request(GINO, TOKEN_TO_USE_PATH)).body).toMatchObject({
    promoTag: 'cross_selling_promo_joiner',
  });

  resetState();
  for (const offer of state.secondGroups) offer.expiresAt = new Date(Date.now() - 1000).toISOString();
  expect((await request(GINO, PENDING_OFFER_PATH)).body).toEqual({});
  await request(GINO, PAY, { sharingPostId: offerStoryIds.earnsSecond, idempotencyId: 'one' });
  expect((await request(GINO, TOKEN_TO_USE_PATH)).body).toEqual({ active: false });
});

it.each([
  ['a common share', 299, 73, []],
  ['a fee above the price of the offer', 699, 105, []],
  ['a fee that is waived', 299, 73, ['NO_FEE']],
])('reduces the payment for a second group to 0.99: %s', async (_, price, fee, features) => {
  const group = state.groups.find(({ id }) => id === offerStoryIds.second);
  Object.assign(group ?? {}, { price, fee });
  if (features.length) grantFeature(LIA, 'NO_FEE');
  const total = { value: (price + fee) / 100, currency: 'EUR' };
  const payment = { totalAmount: total, fee: { value: fee / 100, currency: 'EUR' }, frequency: 'MONTHLY' };
  const { body: tokens } = await request(LIA, `${RETENTION}/tokens/payment`, payment);
  const discount = tokens.reduce(
    (sum: number, one: { amount: { value: number } }) => sum + one.amount.value,
    0,
  );
  expect((features.length ? price : price + fee) / 100 - discount).toBeCloseTo(0.99);
  expect((await request(LIA, `${RETENTION}/tokens/getPromoTokensForFirstPayment`)).body).toEqual([]);

  const NETWORK = '/mv-network/network';
  state.memberships.push({
    id: 1,
    groupId: offerStoryIds.second,
    accountId: LIA,
    status: 'inside',
    relation: 'FRIEND',
    wasInvited: false,
    askedAt: new Date().toISOString(),
    joinedAt: null,
    expiresAt: null,
    promoTag: null,
  });
  await request(LIA, `${NETWORK}/requests/paySharingRequest`, {
    sharingPostId: offerStoryIds.second,
    idempotencyId: 'two',
  });
  expect(state.ledger.at(-1)).toMatchObject({ kind: 'charge', accountId: LIA, amount: 99 });
  expect((await request(LIA, TOKEN_TO_USE_PATH)).body).toEqual({ active: false });
  const [usedPromo] = (await request(LIA, `${RETENTION}/getUserPromos`)).body;
  expect(usedPromo).toMatchObject({ status: 'used' });
  expect(usedPromo.amount.value).toBeCloseTo(discount);
});

const promoPath = `${RETENTION}/promo/get_post_promo?promo_tag=free_4_ever&sharing_post_id=`;
const stageOf = async (story: keyof typeof offerStoryIds) =>
  (await request(FRANCA, promoPath + offerStoryIds[story])).body.bannerStatus;

it('shows how far each group is towards a free month', async () => {
  const stories = ['notComplete', 'requestsPending', 'complete', 'inProgress', 'paused'] as const;
  expect(
    await Promise.all(
      [...stories, 'toRedeem', 'allRedeemed', 'banned'].map((one) => stageOf(one as 'banned')),
    ),
  ).toEqual([
    'group_not_complete',
    'pending_requests',
    'group_complete',
    'progress',
    'paused',
    'redeem',
    'expired',
    'banned',
  ]);
});

it('pays a redeemed month into the wallet once', async () => {
  const balance = async () => (await request(FRANCA, `${FINANCIAL}/wallet/getWalletBalance`)).body;
  const { userPromotionId, amount } = (await request(FRANCA, promoPath + offerStoryIds.toRedeem)).body;
  const monthsLeft = async () =>
    (await request(FRANCA, promoPath + offerStoryIds.toRedeem)).body.redeemCounter;
  const redeemedMonths = async () =>
    (await request(FRANCA, `${RETENTION}/getUserPromos?promoTag=free_4_ever&status=REDEEM`)).body.length;
  expect([await monthsLeft(), await redeemedMonths()]).toEqual([2, 4]);
  const balanceBefore = await balance();
  const redeem = () =>
    request(FRANCA, `${RETENTION}/promo/apply_promo_credit`, { user_promotion_id: userPromotionId });
  expect([(await redeem()).status, (await redeem()).status]).toEqual([200, 409]);
  expect(JSON.stringify(await balance())).not.toBe(JSON.stringify(balanceBefore));
  const [row] = (await request(FRANCA, `${FINANCIAL}/wallet/getWalletHistory`)).body;
  expect(row).toMatchObject({ type: 'PROMO', moneySign: 'positive', totAmount: amount });
  const [month] = (await request(FRANCA, `${RETENTION}/getUserPromos`)).body;
  expect(month).toMatchObject({ promoTag: 'free_4_ever', status: 'redeem', amount });
  expect([await monthsLeft(), await redeemedMonths()]).toEqual([1, 5]);
  expect(await stageOf('toRedeem')).toBe('group_complete');
});

it('counts only days with a full group, at most 30, towards a free month', async () => {
  const passDays = (days: number) => request(FRANCA, '/_sandbox/api/days', { days });
  const promoPath = `${RETENTION}/promo/get_post_promo?promo_tag=free_4_ever&sharing_post_id=`;
  const stories = ['complete', 'inProgress', 'paused', 'notComplete', 'banned'] as const;
  const readStages = () =>
    Promise.all(
      stories.map(
        async (story) => (await request(FRANCA, promoPath + offerStoryIds[story])).body.bannerStatus,
      ),
    );
  await passDays(1);
  expect(await readStages()).toEqual(['progress', 'progress', 'paused', 'group_not_complete', 'banned']);
  await passDays(30);
  expect(await readStages()).toEqual(['redeem', 'redeem', 'paused', 'group_not_complete', 'banned']);
  expect((await passDays(-1)).status).toBe(400);
});
