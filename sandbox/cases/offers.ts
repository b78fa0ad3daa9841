/*
 * Collects cases for free months, second groups, first months and the banners of the home. Rows
 * open a group's page with an id from offerStoryIds; the banner cases are written out because they
 * bring a rooms table and paths of their own. The last step adds the same stored values to every
 * case in the list, which keeps the referral dialog away from the offers.
 */
import type { Case } from '../control/cases.ts';
import { offerPeople } from '../seeds/offerStories.ts';
import { offerStoryIds } from '../seeds/storyIds.ts';

/**
 * Different people may open one story: first-month and first-month-over both use firstMonth, and
 * only the account differs.
 */
type CaseRow = [name: string, person: string, story: keyof typeof offerStoryIds, description: string];

/**
 * The eight rows for free-months sign in one account and differ in the group, so each group has to
 * stand for one stage of the offer.
 */
const rows: CaseRow[] = [
  ['free-not-complete', 'free-months', 'notComplete', '“Free for you”: the group has free slots'],
  ['free-requests', 'free-months', 'requestsPending', '“Free for you”: people wait to be let in'],
  ['free-complete', 'free-months', 'complete', '“Free for you”: the group is full since today'],
  ['free-progress', 'free-months', 'inProgress', '“Free for you”: full for 12 of 30 days'],
  ['free-paused', 'free-months', 'paused', '“Free for you”: somebody has left'],
  ['free-redeem', 'free-months', 'toRedeem', '“Free for you”: a month to redeem'],
  ['free-expired', 'free-months', 'allRedeemed', '“Free for you”: all months are redeemed'],
  ['free-banned', 'free-months', 'banned', '“Free for you”: the group is excluded'],
  ['second-group', 'second-group', 'earnsSecond', 'A share to pay that earns a second group at € 0.99'],
  [
    'one-coupon',
    'one-coupon',
    'toRenewOne',
    'A share to renew with the only coupon, and another group beside it',
  ],
  ['first-month', 'first-month', 'firstMonth', 'The first month in a group, which Mivelo pays'],
  ['first-month-over', 'month-over', 'firstMonth', 'The first month that Mivelo paid is over'],
  ['second-group-offered', 'small-price', 'second', 'A second group at € 0.99, for some hours'],
];

/** Marks the referral dialog as shown three times, its maximum, so that it doesn't cover the offer. */
const storedValues = {
  referral_admin_modal_total_appearances: offerPeople().map(({ id }) => ({ id, appearances: [1, 2, 3] })),
};

/**
 * Only the banner cases set rooms, and its keys differ between them: banner-second-group-pending
 * has no entry for banner, and banner-store none for the wide home.
 */
const offers: Case[] = [
  ...rows.map(([name, person, story, description]) => ({
    name,
    email: `${person}@mivelo.test`,
    path: `/post/${offerStoryIds[story]}`,
    description,
  })),
  {
    name: 'banner-free',
    email: 'visitor@mivelo.test',
    path: '/',
    description: 'The home of who may create a group and get months for free',
    rooms: { 'home (wide)': 145, banner: 150 },
  },
  {
    name: 'banner-second-group',
    email: 'small-price@mivelo.test',
    path: '/home/full',
    description: 'The home with a second group at € 0.99, for some hours',
    rooms: { 'home (wide)': 102, banner: 150 },
  },
  {
    name: 'banner-second-group-pending',
    email: 'second-group@mivelo.test',
    path: '/home/full',
    description: 'The home of who pays a share first, on wide screens',
    rooms: { 'home (wide)': 102 },
  },
  {
    name: 'banner-sales',
    email: 'sales@mivelo.test',
    path: '/home/full',
    description: 'The home with a discount from the sales',
    rooms: { 'home (wide)': 73, banner: 115 },
  },
  {
    name: 'banner-store',
    email: 'unequipped@mivelo.test',
    path: '/v2/',
    description: 'The home with something of the store, on phones, variant B',
    rooms: { banner: 158 },
  },
];

/**
 * A new entry in offers needn't repeat kept, and one set there would be overwritten. The cases
 * share a single object, built once when the module loads, so it must not be changed for one case
 * alone.
 */
export const cases = offers.map((one) => ({ ...one, kept: storedValues }));
