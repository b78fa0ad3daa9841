/*
 * Produces the people, groups, free-month records, rewards and discounts with which each offer can
 * be seen in a particular state. The freeStories table is the shared source: offerStories makes
 * one group of each row, and freeMonthsSeeds makes the matching free-month record, tied to it by
 * the same id. The other functions refer to the same account constants and offerStoryIds, so a
 * token, a reward or a first month belongs to a group or person defined here. Times are relative
 * to now and are computed when the functions are called.
 */
import { type Account, establishedAccount, tutorialsSeen } from './accounts.ts';
import type { Story } from './groupStories.ts';
import type { Reward } from './money.ts';
import { newPromoToken } from './newPromoToken.ts';
import type { FreeMonths, PromoToken, SecondGroup } from './promotions.ts';
import { offerStoryIds } from './storyIds.ts';
import { daysAgo, inDays } from './time.ts';

/**
 * These ids link a person to groups, memberships, tokens and rewards further down, so each must
 * stay unique. 200_146 is skipped here.
 */
const FRANCA = 200_141;
const GINO = 200_142;
const LIA = 200_143;
const BIANCA = 200_144;
const SILVIO = 200_145;
const NORA = 200_147;
const TEA = 200_148;
const ELIO = 200_149;

export const offerPeople = (): Account[] => [
  establishedAccount({
    id: FRANCA,
    email: 'free-months@mivelo.test',
    about: 'Runs a group in every state of “Free for you”',
    name: 'Franca',
    surname: 'Neri',
    cellphone: '+393331112241',
  }),
  establishedAccount({
    id: GINO,
    email: 'second-group@mivelo.test',
    about: 'Has a share to pay, which earns a second group at a small price',
    name: 'Gino',
    surname: 'Tosi',
  }),
  establishedAccount({
    id: LIA,
    email: 'small-price@mivelo.test',
    about: 'May join a second group at a small price, for some hours',
    name: 'Lia',
    surname: 'Fabbri',
  }),
  establishedAccount({
    id: BIANCA,
    email: 'sales@mivelo.test',
    about: 'Has a discount from the sales, and a group of her own',
    name: 'Bianca',
    surname: 'Riva',
  }),
  establishedAccount({
    id: SILVIO,
    email: 'unequipped@mivelo.test',
    about: 'Is shown what the store sells, and has a group of his own',
    name: 'Silvio',
    surname: 'Costa',
  }),
  establishedAccount({
    id: NORA,
    email: 'one-coupon@mivelo.test',
    about: 'Has two shares to renew, and a coupon for one of them',
    name: 'Nora',
    surname: 'Pavan',
  }),
  establishedAccount({
    id: TEA,
    email: 'first-month@mivelo.test',
    about: 'Is in a group whose first month Mivelo pays, and has not heard of it',
    name: 'Tea',
    surname: 'Bruni',
    onboarding: { ...tutorialsSeen, autoPromo: '' },
  }),
  establishedAccount({
    id: ELIO,
    email: 'month-over@mivelo.test',
    about: 'The first month, which Mivelo has paid, is over',
    name: 'Elio',
    surname: 'Gallo',
  }),
];

/**
 * One row feeds both a group and its free-month record, which keeps the two from drifting apart.
 */
interface FreeStory {
  id: number;
  planId: number;
  title: string;
  people: Story['people'];
  /**
   * Holds only what differs from a fresh record. Without it, the counters are 0 and both flags are
   * false.
   */
  state?: Partial<FreeMonths>;
}

/**
 * The position of a row decides the id of its free-month record: the first gets 711_011 and the
 * eighth 711_018. Append new rows at the end to keep the existing ids.
 */
const freeStories: FreeStory[] = [
  { id: offerStoryIds.notComplete, planId: 22, title: 'Netflix, ancora due posti', people: [210_003] },
  {
    id: offerStoryIds.requestsPending,
    planId: 41,
    title: 'Disney+ con due richieste',
    people: [210_004, { accountId: 210_005, status: 'pending' }, { accountId: 210_006, status: 'pending' }],
  },
  { id: offerStoryIds.complete, planId: 21, title: 'Netflix in due', people: [210_007] },
  {
    id: offerStoryIds.inProgress,
    planId: 101,
    title: 'Audible in due',
    people: [210_008],
    state: { fullDays: 12 },
  },
  {
    id: offerStoryIds.paused,
    planId: 51,
    title: 'Prime Video, un posto libero',
    people: [210_009],
    state: { fullDays: 12 },
  },
  {
    id: offerStoryIds.toRedeem,
    planId: 31,
    title: 'Spotify in due',
    people: [210_010],
    state: { fullDays: 30, redeemed: 1 },
  },
  {
    id: offerStoryIds.allRedeemed,
    planId: 151,
    title: 'NOW Sport in due',
    people: [210_011],
    state: { redeemed: 3 },
  },
  {
    id: offerStoryIds.banned,
    planId: 71,
    title: 'Apple Music escluso',
    people: [210_012],
    state: { isBanned: true },
  },
];

/**
 * Franca's groups start 130 days ago, which leaves room for her oldest reward, 95 days back.
 * Nora's two memberships ran from 30 days ago until yesterday, so both are due for renewal, and
 * each has a VALID verdict from one day after she joined.
 */
export const offerStories = (): Story[] => [
  ...freeStories.map(({ id, planId, title, people }) => ({
    group: {
      id,
      ownerId: FRANCA,
      planId,
      title,
      description: 'Paghiamo a inizio mese.',
      isPublic: false,
      createdAt: daysAgo(130),
    },
    people: people ?? [],
    secret: {},
  })),
  {
    group: {
      id: offerStoryIds.earnsSecond,
      ownerId: 210_002,
      planId: 71,
      title: 'Apple Music del quartiere',
      description: 'Chi paga oggi ascolta da stasera.',
    },
    people: [210_013, { accountId: GINO, status: 'inside' }],
    secret: {},
  },
  {
    group: {
      id: offerStoryIds.second,
      ownerId: 210_004,
      planId: 41,
      title: 'Disney+ tra vicini',
      description: 'Un profilo per ciascuno.',
    },
    people: [210_014],
    secret: {},
    invited: [GINO, LIA],
  },
  ...[
    { id: offerStoryIds.ofBianca, ownerId: BIANCA, title: 'Netflix di Bianca' },
    { id: offerStoryIds.ofSilvio, ownerId: SILVIO, title: 'Netflix di Silvio' },
    { id: offerStoryIds.ofGino, ownerId: GINO, title: 'Netflix di Gino' },
    { id: offerStoryIds.ofLia, ownerId: LIA, title: 'Netflix di Lia' },
  ].map((group) => ({
    group: { ...group, planId: 22, description: 'Quattro profili.' },
    people: [210_015],
    secret: {},
  })),
  ...[
    { id: offerStoryIds.toRenewOne, ownerId: 210_003, title: 'Apple Music in ufficio' },
    { id: offerStoryIds.toRenewOther, ownerId: 210_005, title: 'Apple Music in palestra' },
  ].map((group) => ({
    group: { ...group, planId: 71, description: 'Ognuno con la sua libreria.', isPublic: false },
    people: [{ accountId: NORA, joinedAt: daysAgo(30), expiresAt: daysAgo(1) }],
    secret: { verdicts: { [NORA]: { status: 'VALID' as const, at: daysAgo(29) } } },
  })),
  {
    group: {
      id: offerStoryIds.firstMonth,
      ownerId: 210_004,
      planId: 22,
      title: 'Netflix del cortile',
      description: 'Un posto per ciascuno.',
      isPublic: false,
    },
    people: [
      { accountId: TEA, joinedAt: daysAgo(8), expiresAt: inDays(22) },
      { accountId: ELIO, joinedAt: daysAgo(31), expiresAt: daysAgo(1) },
    ],
    secret: {},
  },
];

/** Users who got their first month in a group from Mivelo for free. */
export const firstMonths = () => {
  // The title and group id repeat those of the firstMonth group in offerStories, so change them
  // together.
  const paidUntil = (time: string) => ({
    auto_promo: {
      active: true,
      details: {
        postId: offerStoryIds.firstMonth,
        postTitle: 'Netflix del cortile',
        renewDay: time.slice(0, 10),
      },
    },
  });
  // The offsets match the expiresAt values of the two memberships in that group: Tea has 22 days
  // left, while Elio's month ended yesterday.
  return { [TEA]: paidUntil(inDays(22)), [ELIO]: paidUntil(daysAgo(1)) };
};

/**
 * The row's state is spread last and overrides the zeros. For the inProgress row this gives
 * fullDays 12 and redeemed 0. The creation time uses the same 130 days as the groups.
 */
export const freeMonthsSeeds = (): FreeMonths[] =>
  freeStories.map(({ id: groupId, state }, index) => ({
    id: 711_011 + index,
    groupId,
    fullDays: 0,
    redeemed: 0,
    isBanned: false,
    isHidden: false,
    createdAt: daysAgo(130),
    ...state,
  }));

/**
 * The rewards carry no id, because pastMoney numbers them together with its other transactions.
 */
export const pastRewards = (): Omit<Reward, 'id'>[] => {
  // The key combines group and age, so several rewards for one group stay distinct as long as
  // their days differ.
  const monthlyReward = (groupId: number, amount: number, days: number): Omit<Reward, 'id'> => ({
    kind: 'reward',
    accountId: FRANCA,
    groupId,
    amount,
    currency: 'EUR',
    promoTag: 'free_4_ever',
    idempotencyId: `free-${groupId}-${days}`,
    at: daysAgo(days),
    last4: null,
  });
  // The number of rewards has to agree with `redeemed` in freeStories: one for toRedeem, and three
  // for allRedeemed, paid 95, 64 and 33 days ago.
  return [
    monthlyReward(offerStoryIds.toRedeem, 858, 31),
    ...[95, 64, 33].map((days) => monthlyReward(offerStoryIds.allRedeemed, 1020, days)),
  ];
};

/**
 * Lia's token replaces the default date with a full time 20 hours ahead, since 20 / 24 is a
 * fraction of a day. Bianca's keeps the default of 90 days. Nora gets a single token although two
 * of her memberships are due, and hers applies to the fee instead of the amount.
 */
export const offerTokens = (): PromoToken[] => [
  newPromoToken({
    accountId: LIA,
    userPromotionId: 710_021,
    promoTag: 'cross_selling_promo_joiner',
    amount: { value: 0.99, currency: 'EUR' },
    frequency: 'MONTHLY',
    expirationDate: inDays(20 / 24),
  }),
  newPromoToken({
    accountId: BIANCA,
    userPromotionId: 710_022,
    promoTag: 'promo_black_friday',
    amount: { value: 3, currency: 'EUR' },
  }),
  newPromoToken({
    accountId: NORA,
    userPromotionId: 710_023,
    promoTag: 'refund_token',
    amount: { value: 0.65, currency: 'EUR' },
    discountOn: 'FEE',
    discountFor: 'ALL',
  }),
];

/**
 * The groupId is the group in which Gino has his share, not the second group he is invited to. 5.4
 * / 24 of a day leaves him 5 hours and 24 minutes.
 */
export const secondGroupSeeds = (): SecondGroup[] => [
  { accountId: GINO, groupId: offerStoryIds.earnsSecond, expiresAt: inDays(5.4 / 24) },
];
