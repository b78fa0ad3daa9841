/*
 * Opens the same settings page as three accounts, since the account decides which fields can be
 * changed: visitor for an open form, owner for verified data, american for the extra state.
 */
import type { Case } from '../control/cases.ts';

export const cases: Case[] = [
  {
    name: 'settings',
    email: 'visitor@mivelo.test',
    path: '/account/settings',
    description: 'Everything can be changed, and a phone number is still to be added',
  },
  {
    name: 'settings-verified',
    email: 'owner@mivelo.test',
    path: '/account/settings',
    description: 'Name and address are verified, so they are locked',
  },
  {
    name: 'settings-american',
    email: 'american@mivelo.test',
    path: '/account/settings',
    description: 'An American has a state, and can change neither that nor the city',
  },
];
