/*
 * Covers payments, discounts, refunds and the wallet. Rows lead to the page of a group, whose id
 * is looked up by key; the three cases after them open the card, the movements and the wallet,
 * which belong to no single group.
 */
import type { Case } from '../control/cases.ts';
import { moneyStoryIds, storyIds } from '../seeds/storyIds.ts';

/**
 * Merges both tables so that a row can name a group from either. If a key stood in both, the id
 * from moneyStoryIds would win, as it is spread last.
 */
const ids = { ...storyIds, ...moneyStoryIds };

type CaseRow = [name: string, person: string, group: keyof typeof ids, description: string];

const rows: CaseRow[] = [
  ['to-confirm', 'member', 'toConfirm', 'The bank wants to be asked before a payment goes on'],
  ['submitted', 'member', 'submitted', 'A payment of which nobody knows how it ends'],
  ['discount-on-price', 'coupons', 'discountOnPrice', 'A share to pay, with a discount on its price'],
  ['discount-on-fee', 'coupons', 'discountOnFee', 'A share to pay, with a discount on the fee'],
  ['discount-on-both', 'coupons', 'discountOnBoth', 'A share to pay, with both discounts'],
  ['no-discount', 'coupons', 'noDiscount', 'A share to pay, and a coupon that only fits annual groups'],
  ['refund-pending', 'history', 'refundPending', 'A member has asked for a refund, and can take that back'],
  ['alert-sent', 'history', 'alertSent', 'The owner was alerted: no refund can be asked for yet'],
  [
    'may-ask-refund',
    'history',
    'mayAskRefund',
    'The owner didn’t react to an alert: a refund can be asked for',
  ],
];

export const cases: Case[] = [
  ...rows.map(([name, person, group, description]) => ({
    name,
    email: `${person}@mivelo.test`,
    path: `/post/${ids[group]}`,
    description,
  })),
  {
    name: 'card',
    email: 'member@mivelo.test',
    path: '/credit-card',
    description: 'A saved card that pays for groups',
  },
  {
    name: 'history',
    email: 'history@mivelo.test',
    path: '/payment-history',
    description: 'Movements of every kind',
  },
  {
    name: 'wallet',
    email: 'history@mivelo.test',
    path: '/account/wallet',
    description: 'A wallet with money in it',
  },
];
