/*
 * Builds cases for inviting friends, from the referral pages to the dialogs on the home. A row may
 * end with values for kept, which set what is remembered about those dialogs; the other rows leave
 * it undefined.
 */
import type { Case } from '../control/cases.ts';

/**
 * The empty list holds no appearances for anybody, so the invitation doesn't count as shown yet.
 */
const neverShown = { referral_admin_modal_total_appearances: [] };

/**
 * The entry is tied to one address, and holds a valid code with an amount of 2.5 EUR.
 */
const invitedByMarco = {
  referral_joiner_welcome_modal_conditions: [
    {
      email: 'Invited@mivelo.test',
      value: { isValid: true, promoCode: 'MARCO-102', amount: { value: 2.5, currency: 'EUR' } },
    },
  ],
};

type CaseRow = [name: string, person: string, path: string, description: string, kept?: Case['kept']];

const rows: CaseRow[] = [
  ['referral', 'inviter', '/referral', 'Inviting friends, with some at every stage'],
  ['referral-ranking', 'rival', '/referral', 'The same with a ranking of those who invite'],
  ['referral-share', 'inviter', '/referral?referralShareModal=1', 'The ways to send friends one’s own code'],
  ['referral-nobody', 'visitor', '/referral', 'Inviting friends, before anybody has come'],
  ['referral-friends', 'inviter', '/referral/activated', 'The friends who came'],
  [
    'referral-friends-stages',
    'rival',
    '/referral/activated',
    'The same with a search, and what each has earned',
  ],
  ['referral-invitation', 'inviter', '/home/full', 'Who shares is asked to bring friends', neverShown],
  ['referral-invitation-ranking', 'rival', '/home/full', 'The same with those who lead', neverShown],
  [
    'referral-welcome',
    'invited',
    '/home/full',
    'Who came through a friend is welcomed, once',
    invitedByMarco,
  ],
  ['referral-wallet', 'inviter', '/payment-history', 'What friends have earned, in the wallet'],
];

export const cases: Case[] = rows.map(([name, person, path, description, kept]) => ({
  name,
  email: `${person}@mivelo.test`,
  path,
  description,
  kept,
}));
