/*
 * Offers one case, which opens the root path as a new account.
 */
import type { Case } from '../control/cases.ts';

export const cases: Case[] = [
  {
    name: 'newcomer',
    email: 'newcomer@mivelo.test',
    path: '/',
    description: 'The welcome steps of a new account',
  },
];
