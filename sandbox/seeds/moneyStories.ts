/*
 * Sets up groups in which Rita and Bruno meet the different cases of discounts and refunds, and
 * the coupons that go with them. Rita is a member of the first four groups, and her coupons point
 * to three of these through the ids in `moneyStoryIds`, so group and coupon must use the same
 * constant. Bruno owns one group and belongs to the other five. The dates are relative, which
 * keeps the stories at the same stage whenever they are built.
 */
import type { Story } from './groupStories.ts';
import { newPromoToken } from './newPromoToken.ts';
import { BRUNO, RITA } from './personIds.ts';
import type { PromoToken } from './promotions.ts';
import { moneyStoryIds } from './storyIds.ts';
import { daysAgo, inDays } from './time.ts';

/** Bruno paid his share six days ago. */
const brunosMembership = { accountId: BRUNO, joinedAt: daysAgo(6), expiresAt: inDays(24) };

/**
 * An entry in `people` is either a bare account id or an object that sets more details. In Bruno's
 * own group the dates span whole periods of 30 days: 98 days ago to 22 days ahead makes four, and
 * 170 to 20 days ago makes five. The refunded membership is cut short after 10 days instead.
 * `brunosMembership` is one object used in four stories, so changing it in place would alter all
 * four.
 */
export const moneyStories = (): Story[] => [
  {
    group: {
      id: moneyStoryIds.discountOnPrice,
      ownerId: 210_002,
      planId: 61,
      title: 'YouTube in famiglia',
      description: 'Niente pubblicità, e la musica è compresa.',
    },
    people: [210_005, { accountId: RITA, status: 'inside' }],
  },
  {
    group: {
      id: moneyStoryIds.discountOnFee,
      ownerId: 210_003,
      planId: 22,
      title: 'Netflix del quarto piano',
      description: 'Quattro profili, uno per appartamento.',
    },
    people: [210_006, { accountId: RITA, status: 'inside' }],
  },
  {
    group: {
      id: moneyStoryIds.discountOnBoth,
      ownerId: 210_004,
      planId: 41,
      title: 'Disney+ per due famiglie',
      description: 'Con profili per i bambini.',
    },
    people: [210_007, { accountId: RITA, status: 'inside' }],
  },
  {
    group: {
      id: moneyStoryIds.noDiscount,
      ownerId: 210_007,
      planId: 71,
      title: 'Apple Music per sei',
      description: 'Ognuno con la propria libreria.',
    },
    people: [210_008, { accountId: RITA, status: 'inside' }],
  },
  {
    group: {
      id: moneyStoryIds.ofBruno,
      ownerId: BRUNO,
      planId: 22,
      title: 'Netflix da Bruno',
      description: 'Aperto da più di un anno.',
      createdAt: daysAgo(420),
    },
    people: [
      { accountId: 210_012, status: 'ended', joinedAt: daysAgo(170), expiresAt: daysAgo(20) },
      { accountId: 210_013, joinedAt: daysAgo(98), expiresAt: inDays(22) },
      { accountId: 210_014, joinedAt: daysAgo(12), expiresAt: inDays(18) },
      { accountId: 210_002, status: 'pending', askedAt: daysAgo(0.3) },
      { accountId: 210_003, status: 'pending', askedAt: daysAgo(2) },
    ],
    secret: {},
  },
  {
    group: {
      id: moneyStoryIds.refundPending,
      ownerId: 210_001,
      planId: 51,
      title: 'Prime Video del condominio',
      description: 'Tre schermi.',
    },
    people: [brunosMembership],
  },
  {
    group: {
      id: moneyStoryIds.refundDeclined,
      ownerId: 210_009,
      planId: 131,
      title: 'Dropbox per sei',
      description: 'Cartelle separate.',
    },
    people: [brunosMembership],
  },
  {
    group: {
      id: moneyStoryIds.refunded,
      ownerId: 210_010,
      planId: 111,
      title: 'NordVPN tra colleghi',
      description: 'Sei dispositivi.',
    },
    people: [{ accountId: BRUNO, status: 'ended', joinedAt: daysAgo(40), expiresAt: daysAgo(30) }],
  },
  {
    group: {
      id: moneyStoryIds.alertSent,
      ownerId: 210_011,
      planId: 81,
      title: 'Nintendo Switch Online in otto',
      description: 'Un account a testa.',
    },
    people: [brunosMembership],
  },
  {
    group: {
      id: moneyStoryIds.mayAskRefund,
      ownerId: 210_015,
      planId: 32,
      title: 'Spotify per gli amici del coro',
      description: 'Indirizzo comune richiesto.',
    },
    people: [brunosMembership],
  },
];

/** Coupons. Rita has some for single groups, one that fits no group, and a used one. */
export function couponSeeds(): PromoToken[] {
  // The index sets both the id and the age: coupon 2 gets id 710_003 and is 11 days old. It must
  // be unique, or two coupons share an id. The overrides come last so that they can replace any
  // default, even the owner.
  const coupon = (index: number, overrides: Partial<PromoToken>) =>
    newPromoToken({
      accountId: RITA,
      userPromotionId: 710_001 + index,
      promoTag: 'viral_loop',
      amount: { value: 2, currency: 'EUR' },
      createdAt: daysAgo(9 + index),
      ...overrides,
    });
  // Writes the group id into both fields, so that they can't name different groups.
  const forGroup = (sharingPostId: number) => ({
    request: { sharingPostId },
    sharingRequest: { sharingPostId },
  });
  // `as const` keeps the exact values as types instead of widening them to `string`.
  const onFee = { promoTag: 'refund_token', discountOn: 'FEE', discountFor: 'ALL' } as const;
  // In euros, unlike the prices and fees of groups, which are in cents.
  const halfEuro = { value: 0.5, currency: 'EUR' };
  // The group `discountOnBoth` gets two coupons, 2 euros and half a euro off the fee, while
  // `noDiscount` gets none.
  return [
    coupon(0, forGroup(moneyStoryIds.discountOnPrice)),
    coupon(1, { ...onFee, amount: halfEuro, ...forGroup(moneyStoryIds.discountOnFee) }),
    coupon(2, { referrerFullName: 'Giulia Moretti', ...forGroup(moneyStoryIds.discountOnBoth) }),
    coupon(3, { ...onFee, amount: halfEuro, ...forGroup(moneyStoryIds.discountOnBoth) }),
    coupon(4, { promoTag: 'promo_black_friday', frequency: 'ANNUAL' }),
    coupon(5, { active: false, status: 'USED', updatedAt: daysAgo(3) }),
    // Replaces the fee of Bruno's refunded share.
    coupon(6, {
      ...onFee,
      accountId: BRUNO,
      amount: { value: 0.65, currency: 'EUR' },
      createdAt: daysAgo(30),
    }),
  ];
}
