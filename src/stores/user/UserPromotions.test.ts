import { beforeEach, describe, expect, it, vi } from 'vitest';
import { resetSignedInStores } from '@/lib/BaseStore';
import { sleep } from '@/lib/sleep';
import { PromoTag } from '@/services/groups/PromoToken';
import { sharedCache } from '@/services/sharedCache';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { UserStore } from '../UserStore';

const RETENTION = '/mv-retention/retention';
const TOKEN = `${RETENTION}/hasPromoTokenToUse`;
const OFFER = `${RETENTION}/promo/isFree4everActivable`;

const sandbox = useSandbox();
const mockResponse = (path: string, body: unknown) => sandbox.fault({ path, status: 200, body });

beforeEach(async () => {
  UserStore.reset();
  await sandbox.signIn('owner@mivelo.test');
});

const { VIRAL_LOOP, REFUND_TOKEN, BLACK_FRIDAY, CROSS_SELLING } = PromoTag;
const amount = { value: 3, currency: 'EUR' };
const pendingCrossSelling = { promoTag: CROSS_SELLING, status: 'PENDING' };

const getters = [
  'hasPromoToken',
  'hasPriceBasedPromo',
  'hasReferralPromo',
  'hasRefundedFeePromo',
  'canUseHotSpotPromo',
  'canInviteForChristmas',
  'hasSentRequestWithPromoToken',
  'isCrossSellingVisible',
] as const;

describe("The user's promotion", () => {
  it.each([
    ['none', { active: false, promoTag: VIRAL_LOOP, amount }, {}, ['canInviteForChristmas']],
    [
      'a friend’s invitation',
      { active: true, promoTag: VIRAL_LOOP, amount },
      {},
      ['hasPromoToken', 'hasPriceBasedPromo', 'hasReferralPromo', 'canInviteForChristmas'],
    ],
    [
      'a refunded fee',
      { active: true, promoTag: REFUND_TOKEN, amount },
      {},
      ['hasPromoToken', 'hasRefundedFeePromo', 'canInviteForChristmas'],
    ],
    [
      'the Black Friday price',
      { active: true, promoTag: BLACK_FRIDAY, amount },
      {},
      ['hasPromoToken', 'hasPriceBasedPromo', 'canUseHotSpotPromo'],
    ],
    [
      'the Black Friday price behind a second group',
      { active: true, promoTag: BLACK_FRIDAY, amount },
      pendingCrossSelling,
      ['hasPromoToken', 'isCrossSellingVisible'],
    ],
    [
      'a second group with a sent request',
      { active: true, promoTag: CROSS_SELLING, amount, sharingRequest: { sharingPostId: 7 } },
      {},
      ['hasPromoToken', 'hasPriceBasedPromo', 'canInviteForChristmas', 'hasSentRequestWithPromoToken'],
    ],
  ])('is %s', async (_case, token, crossSelling, expected) => {
    mockResponse(TOKEN, token);
    mockResponse(`${RETENTION}/cross_selling_promo/hasCrossSellingPromoInPending`, crossSelling);
    await UserStore.getPromos();
    expect(getters.filter((name) => UserStore[name])).toEqual(expected);
  });

  it('is undefined before the first response, and kept after a failed one', async () => {
    sandbox.fault({ path: TOKEN, status: 503 });
    expect(await UserStore.getPromoTokenToUse()).toBe(false);
    expect(UserStore.hasPromoToken).toBeUndefined();
    mockResponse(TOKEN, { active: true, promoTag: VIRAL_LOOP, amount });
    expect(await UserStore.getPromoTokenToUse()).toBe(true);
    sandbox.fault({ path: TOKEN, status: 503 });
    expect(await UserStore.getPromoTokenToUse()).toBe(false);
    expect([UserStore.hasPromoToken, UserStore.hasReferralPromo]).toEqual([true, true]);
  });
});

it('retries loading the discounts after an outage, and stops at the sign-out', async () => {
  const tokens = `${RETENTION}/tokens/getPromoTokensForFirstPayment`;
  await sandbox.signIn('coupons@mivelo.test');
  sandbox.fault({ path: `${RETENTION}/*`, status: 503, times: 1000 });
  await UserStore.init();
  await vi.waitFor(() => expect(sandbox.requests(tokens)).toHaveLength(1));
  expect(UserStore.getPromoToUseV2).toEqual([]);
  sandbox.state.faults = [];
  await vi.waitFor(() => {
    window.dispatchEvent(new Event('online'));
    expect(UserStore.getPromoToUseV2).not.toEqual([]);
  });

  sandbox.fault({ path: `${RETENTION}/*`, status: 503, times: 1000 });
  await UserStore.init();
  await vi.waitFor(() => expect(sandbox.requests(tokens)).toHaveLength(3));
  resetSignedInStores();
  const { length } = sandbox.requests();
  window.dispatchEvent(new Event('online'));
  await sleep(50);
  expect(sandbox.requests()).toHaveLength(length);
});

describe('The free months of a service', () => {
  const offer = { isActivable: true, redeemCount: 2, amount };

  it('are those of the service requested last', async () => {
    sandbox.fault({ path: OFFER, status: 200, body: { ...offer, isActivable: false }, delay: 20 });
    mockResponse(OFFER, offer);
    await Promise.all([UserStore.getServiceFreeMonths(4, 24), UserStore.getServiceFreeMonths(5, 24)]);
    expect([UserStore.canStartServiceFreeMonths, UserStore.serviceFreeMonths]).toEqual([true, 2]);
    expect(sandbox.requests(OFFER).at(-1)?.query).toEqual({ serviceId: '5', numberOfPosts: '24' });
  });

  it('are cleared while a response is pending', async () => {
    sandbox.fault({ path: OFFER, status: 200, body: offer, delay: 10 });
    const request = UserStore.getServiceFreeMonths(4, 24);
    UserStore.clear();
    await request;
    expect(UserStore.canStartServiceFreeMonths).toBe(false);
  });
});

describe('UserFigures', () => {
  it('creates a referral link', async () => {
    mockResponse(`${RETENTION}/referral_promo/referralPage`, {
      code: 'A&B',
      activatedUsers: 2,
      maxActivations: 8,
    });
    expect(await UserStore.getReferral()).toBe(true);
    expect(UserStore.referral.referralLink).toBe(
      `${window.location.origin}/sign-up?tag=viral_loop&channel=link&promo_code=A%26B`,
    );
    expect([UserStore.status.referral, UserStore.percentage]).toEqual(['SUCCESS', 25]);
  });

  it('converts keyed responses to lists', async () => {
    mockResponse('/mv-network/network/sharingServices/savings', {
      totalSaving: 119.5,
      serviceSavings: { 3: { name: 'Netflix' }, 7: { name: 'Spotify' } },
    });
    mockResponse('/v1/users/renews', { data: [{ count: 1, sharingPosts: { 9: { postTitle: 'Music' } } }] });
    expect(await UserStore.getSavings([3, 7])).toBe(true);
    expect(await UserStore.getRenews()).toBe(true);
    expect(UserStore.savings.serviceSavings).toEqual([{ name: 'Netflix' }, { name: 'Spotify' }]);
    expect(UserStore.renews).toEqual({ count: 1, sharingPosts: [{ postTitle: 'Music' }] });
  });

  it('saves the preferred payment method', async () => {
    UserStore.set('user.payWith', 'WALLET');
    expect(await UserStore.setPaymentMethod()).toBe(true);
    const [request] = sandbox.requests('/v1/users/update_payment_method');
    expect(request?.body).toEqual({ pay_with: 'WALLET' });
    sandbox.fault({ path: '/v1/users/update_payment_method', status: 500 });
    expect(await UserStore.setPaymentMethod()).toBe(false);
  });

  it('sets the statuses to ERROR on failure', async () => {
    vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
    await Promise.all([UserStore.getReferral(), UserStore.getSavings([3]), UserStore.getRenews()]);
    expect(UserStore.status).toMatchObject({ referral: 'ERROR', savings: 'ERROR', renews: 'ERROR' });
  });
});

it('updates the cache of the data hooks when a discount has been used', async () => {
  mockResponse(TOKEN, { active: true, promoTag: VIRAL_LOOP, amount });
  await UserStore.getPromoTokenToUse();
  expect(sharedCache.get('/hasPromoTokenToUse')?.data).toMatchObject({ active: true });
  mockResponse(TOKEN, { active: false, promoTag: VIRAL_LOOP, amount });
  await UserStore.getPromoTokenToUse();
  expect(sharedCache.get('/hasPromoTokenToUse')?.data).toMatchObject({ active: false });
});
