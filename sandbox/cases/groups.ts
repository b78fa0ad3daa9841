/*
 * Shows groups from the sides of a visitor, a member and an owner, in many states of a group or a
 * membership. Rows become cases by looking up the group's id in storyIds and building the address
 * from the person. Three further cases are written out, since their accounts or groups don't fit
 * the rows. Several rows may open the same group, so a change to one seeded group can affect more
 * than one case.
 */
import type { Case } from '../control/cases.ts';
import { moneyStoryIds, storyIds } from '../seeds/storyIds.ts';

/**
 * Person is limited to four accounts at mivelo.test, and story to the keys of storyIds, so a
 * typing mistake in either fails type checking. The name is a plain string, and nothing here
 * checks that it is unique.
 */
type CaseRow = [
  name: string,
  person: 'owner' | 'member' | 'visitor' | 'closed',
  story: keyof typeof storyIds,
  description: string,
];

/**
 * The group joined serves three rows: its member opens it in joined and vault-filled, its owner in
 * owner. The group toRemind is likewise seen from both sides, in to-renew-by-hand and to-remind.
 */
const rows: CaseRow[] = [
  ['free-slots', 'visitor', 'freeSlots', 'A group that can be joined'],
  ['full', 'visitor', 'full', 'A group without a free slot'],
  ['suspended', 'visitor', 'suspended', 'A group that is closing'],
  ['closed', 'visitor', 'closed', 'A group that has ended'],
  ['custom', 'visitor', 'custom', 'A group for something of no listed service'],
  ['markup', 'visitor', 'markup', 'A group whose name looks like markup: it reads as it was written'],
  ['hidden', 'visitor', 'hidden', 'A group with free slots that takes no requests'],
  ['free', 'visitor', 'free', 'A slot that is given away'],
  ['annual', 'visitor', 'ofPaolo', 'A group that is paid once a year'],
  ['invited', 'visitor', 'invited', 'A private group, by invitation of its owner'],
  ['pending', 'member', 'pending', 'A request that the owner has not answered'],
  ['to-pay', 'member', 'toPay', 'An accepted request: the share is to be paid'],
  ['joined', 'member', 'joined', 'A group as its member sees it'],
  ['vault-filled', 'member', 'joined', 'Shared credentials, which the member has not tried yet'],
  ['to-renew', 'member', 'toRenew', 'A share that has expired, as it could not be charged'],
  ['to-renew-by-hand', 'member', 'toRemind', 'A share that the member pays anew each month'],
  ['leaving', 'member', 'leaving', 'Has left, and stays until the paid period ends'],
  ['left', 'member', 'left', 'Was a member once'],
  ['kicked', 'member', 'kicked', 'Was removed by the owner'],
  ['owner', 'owner', 'joined', 'A group as its owner sees it'],
  ['requests-waiting', 'owner', 'requestsWaiting', 'Two people would like to join'],
  ['vault-empty', 'owner', 'vaultEmpty', 'No credentials are saved yet'],
  ['unverified', 'owner', 'unverified', 'A custom group that nobody has checked yet'],
  ['closed-market', 'closed', 'ofCarla', 'A group in a country that Mivelo leaves'],
  ['unnamed', 'owner', 'unnamed', 'A group that still has the name of its plan'],
  ['to-remind', 'owner', 'toRemind', 'A member whose share has expired, to be reminded or removed'],
  ['own-suspended', 'owner', 'ownSuspended', 'A closing group, which its owner can open again'],
];

const groupCases = rows.map(([name, person, story, description]) => ({
  name,
  email: `${person}@mivelo.test`,
  path: `/post/${storyIds[story]}`,
  description,
}));

/**
 * The written-out cases use addresses at people.test, a group from moneyStoryIds or an account
 * outside the four of CaseRow.
 */
export const cases: Case[] = [
  ...groupCases,
  {
    name: 'vault-untried',
    email: 'federico.bianco@people.test',
    path: `/post/${moneyStoryIds.ofBruno}`,
    description: 'Credentials that nobody has confirmed yet: a member is asked whether they work',
  },
  {
    name: 'vault-by-address',
    email: 'giulia.moretti@people.test',
    path: `/post/${storyIds.full}`,
    description: 'A service whose owner invites by e-mail, and needs the member’s address for it',
  },
  {
    name: 'to-migrate',
    email: 'old-plan@mivelo.test',
    path: `/post/${storyIds.toMigrate}`,
    description: 'A group whose plan has to be renewed',
  },
];
