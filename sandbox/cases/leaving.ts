/*
 * Opens the account settings as people for whom deleting the account goes differently.
 */
import type { Case } from '../control/cases.ts';

type CaseRow = [name: string, person: string, description: string];

const rows: CaseRow[] = [
  ['leave', 'prover', 'Somebody who can delete the account with a code by text message'],
  ['leave-by-mail', 'visitor', 'The same without a phone number: the code comes by mail'],
  ['leave-with-money', 'leaver', 'Money is left in the wallet, and pays for the closing'],
  ['leave-as-owner', 'owner', 'An owner who wants to delete the account, which would leave members behind'],
  ['leave-unconfirmed', 'unconfirmed', 'No code can be sent anywhere: the account is deleted at once'],
];

export const cases: Case[] = rows.map(([name, person, description]) => ({
  name,
  email: `${person}@mivelo.test`,
  path: '/account/settings',
  description,
}));
