/*
 * Supplies the accounts, the group, the invitations and the discount token for scenarios about
 * inviting friends. The four exports are linked by account ids: people declared here appear as
 * owner, members, referrers and invited friends, next to accounts generated in `people.ts`.
 * `promotions.ts` imports `referralSeeds` from here, while this import of its types is erased, so
 * the two modules form no cycle at run time.
 */
import { type Account, establishedAccount } from './accounts.ts';
import type { Story } from './groupStories.ts';
import { newPromoToken } from './newPromoToken.ts';
import { DINA } from './personIds.ts';
import type { PromoToken, Referral } from './promotions.ts';
import { INVITERS_GROUP } from './storyIds.ts';
import { daysAgo } from './time.ts';

const IRENE = 200_191;
const LEO = 200_192;
const TINA = 200_194;
const PEPE = 200_195;

export const referralPeople = (): Account[] => [
  establishedAccount({
    id: IRENE,
    email: 'inviter@mivelo.test',
    about: 'Has invited friends, who are at every stage',
    name: 'Irene',
    surname: 'Bellini',
    image: 'avatars/f200191.svg',
    cellphone: '+393331112291',
  }),
  establishedAccount({
    id: LEO,
    email: 'rival@mivelo.test',
    about: 'Has invited many friends, and competes with others who do',
    name: 'Leo',
    surname: 'Fantini',
    image: 'avatars/m200192.svg',
    cellphone: '+393331112292',
  }),
  establishedAccount({
    id: DINA,
    email: 'dina.amato@people.test',
    name: 'Dina',
    surname: 'Amato',
    createdAt: daysAgo(60),
  }),
  establishedAccount({
    id: TINA,
    email: 'tina.rosso@people.test',
    name: 'Tina',
    surname: 'Rosso',
    image: 'avatars/f200194.svg',
    createdAt: daysAgo(2),
  }),
  establishedAccount({
    id: PEPE,
    email: 'invited@mivelo.test',
    about: 'Has signed up with the code of a friend',
    name: 'Pepe',
    surname: 'Vitali',
    createdAt: daysAgo(0),
  }),
];

/**
 * Dina's dates must stay in order: she signs up 60 days ago, joins after two days and leaves the
 * group eight days later, 50 days ago.
 */
export const referralStories = (): Story[] => [
  {
    group: {
      id: INVITERS_GROUP,
      ownerId: IRENE,
      planId: 31,
      title: 'Spotify con Leo',
      description: 'Siamo già al completo.',
      isHidden: true,
    },
    people: [LEO, { accountId: DINA, status: 'ended', joinedAt: daysAgo(58), expiresAt: daysAgo(50) }],
  },
];

/**
 * Each invited account is listed under one referrer only. Some are referrers themselves, which
 * gives chains: Irene invited 211001, who invited 210002, who invited 210009.
 */
const friendsByReferrer: Record<number, readonly number[]> = {
  [IRENE]: [213_001, 213_002, 211_001, 211_008, 211_007, 211_010, TINA, DINA],
  [LEO]: [
    211_002, 211_003, 211_004, 211_005, 211_006, 211_009, 213_003, 213_004, 213_005, 213_006, 213_007,
    213_008,
  ],
  210001: [210_005, 210_006, 210_007],
  210002: [210_009, 210_010],
  210003: [210_011, 210_013, 210_014, 210_015],
  210004: [210_016],
  211001: [210_012, 210_002],
  213001: [210_003],
  200102: [PEPE],
};

/**
 * Object keys are strings, hence `Number`. Integer keys are also enumerated in ascending order, so
 * the referrals of 200102 come first, although its entry is the last. Spreading `false` adds
 * nothing, so the other referrals have no `earnedAt` at all.
 */
export const referralSeeds = (): Referral[] =>
  Object.entries(friendsByReferrer).flatMap(([referrerId, friendIds]) =>
    friendIds.map((accountId) => ({
      referrerId: Number(referrerId),
      accountId,
      // Adds a third user to this month's ranking.
      ...(accountId === 210_011 && { earnedAt: daysAgo(12) }),
    })),
  );

/**
 * Agrees with the entry of 200102 above, which has Pepe as the invited friend. If his referrer
 * changes there, the full name here has to change as well.
 */
export const referralTokens = (): PromoToken[] => [
  newPromoToken({
    accountId: PEPE,
    userPromotionId: 710_101,
    promoTag: 'viral_loop',
    amount: { value: 2.5, currency: 'EUR' },
    referrerFullName: 'Marco Ferri',
  }),
];
