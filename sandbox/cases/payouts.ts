/*
 * Opens the wallet as owners whose withdrawal goes differently, because of their documents, their
 * country or their balance.
 */
import type { Case } from '../control/cases.ts';

/**
 * Name and person are both plain strings, so swapping them passes type checking and gives a wrong
 * address.
 */
type CaseRow = [name: string, person: string, description: string];

/**
 * Each person stands in one row only: the path is shared, so a second row for the same person
 * would show the same wallet.
 */
const rows: CaseRow[] = [
  ['payout', 'owner', 'A verified owner, who can withdraw at once'],
  ['payout-new', 'new-owner', 'An owner who has to hand in everything before the first withdrawal'],
  ['payout-refused', 'refused', 'A document was refused, and the wallet says why'],
  ['payout-no-bank', 'no-bank', 'Only the bank account is missing'],
  ['payout-no-phone', 'no-phone', 'No phone number to which the code for the bank account could go'],
  ['payout-small', 'small', 'So little money that a withdrawal costs a fee'],
  ['payout-old-account', 'old-account', 'The account has to move to another payment provider first'],
  ['payout-frozen', 'frozen', 'Frozen funds'],
  ['payout-pounds', 'british', 'A British owner, whose bank account has a sort code'],
  ['payout-dollars', 'american', 'An American owner, who also gives a social security number'],
  ['payout-latam', 'latam', 'A country to which support sends the money by hand'],
  ['payout-closed', 'transfer', 'A market that has closed, whose people ask for a transfer'],
  ['payout-closed-held', 'closed', 'The same while a part of the money is still held'],
  ['payout-forced', 'payout', 'An account that can only withdraw'],
  ['payout-missing-data', 'unverified', 'An account that has to hand in missing data before anything else'],
];

export const cases: Case[] = rows.map(([name, person, description]) => ({
  name,
  email: `${person}@mivelo.test`,
  path: '/account/wallet',
  description,
}));
