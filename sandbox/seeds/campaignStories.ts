/*
 * Creates two accounts for campaigns and promotions, and a promotion history that belongs to the
 * second. An id constant ties these together, as the account and its promotions are built
 * separately.
 */
import { type Account, establishedAccount } from './accounts.ts';
import { newPromoToken } from './newPromoToken.ts';
import type { PromoToken } from './promotions.ts';
import { daysAgo } from './time.ts';

const AGATA = 200_171;
const PIETRO = 200_172;

export function campaignPeople(): Account[] {
  const agata = establishedAccount({
    id: AGATA,
    email: 'campaigns@mivelo.test',
    about: 'Has not seen any campaign yet, and has no group',
    name: 'Agata',
    surname: 'Riva',
    createdAt: daysAgo(5),
    cellphone: '+393331112271',
  });
  // Takes two entries out, so that the account lacks these keys altogether instead of holding some
  // value for them. `agata` itself stays unchanged.
  const { landedDisneyPlus, crowdfundingModal, ...seenTutorials } = agata.onboarding;
  return [
    { ...agata, onboarding: seenTutorials },
    establishedAccount({
      id: PIETRO,
      email: 'promotions@mivelo.test',
      about: 'Has had promotions of every kind, lives abroad',
      name: 'Pietro',
      surname: 'Longo',
      country: 'FR',
    }),
  ];
}

/**
 * The value is in euros. Without a referrer, the promotion gets null.
 */
type PastPromotion = [promoTag: string, status: string, value: number, referrer?: string];

/**
 * The position in this list sets id and age, so an entry added in the middle shifts all that
 * follow. The first gets 712001, created 4 days ago and updated 2 days ago, the second 712002,
 * with 13 and 11 days.
 */
const promotionHistory: PastPromotion[] = [
  ['viral_loop', 'PENDING', 2.5, 'Giulia Moretti'],
  ['viral_loop_v2', 'PENDING', 2.5],
  ['refund_token', 'REFUND_PENDING', 0.65],
  ['refund_token', 'REFUND_FAILED', 0.65],
  ['refund_token', 'REFUNDED', 0.99],
  ['free_4_ever', 'PROGRESS', 4.99],
  ['free_4_ever', 'PAUSED', 4.99],
  ['free_4_ever', 'REDEEM', 4.99],
  ['auto_promo', 'USED', 3.99],
  ['cross_selling_promo_joiner', 'USED', 3],
  ['negative_balance_alignment_2019', 'USED', 1.2],
  ['viral_loop_welcome', 'INVALID', 2.5],
  ['promo_black_friday', 'INVALID', 4],
  // Enough promotions of one kind to fill more than a page.
  ...Array.from({ length: 14 }, (): PastPromotion => ['viral_loop_init', 'USED', 2.5]),
];

/** Promotions for the history page. All are inactive, so they don't reduce payments. */
export const pastPromotions = (): PromoToken[] =>
  promotionHistory.map(([promoTag, status, value, referrerFullName = null], index) =>
    newPromoToken({
      accountId: PIETRO,
      userPromotionId: 712_001 + index,
      promoTag,
      status,
      active: false,
      amount: { value, currency: 'EUR' },
      createdAt: daysAgo(4 + 9 * index),
      updatedAt: daysAgo(2 + 9 * index),
      referrerFullName,
    }),
  );
