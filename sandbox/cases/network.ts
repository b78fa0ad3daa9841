/*
 * Opens the network's home as accounts in different situations. The cases network-saving and
 * network-wide sign in the same account, once at /v2/ and once at /home/full, to show both forms
 * of the home.
 */
import type { Case } from '../control/cases.ts';

export const cases: Case[] = [
  { name: 'network', email: 'visitor@mivelo.test', path: '/v2/', description: 'The home of phones' },
  {
    name: 'network-alone',
    email: 'coupons@mivelo.test',
    path: '/v2/',
    description: 'The home of somebody without contacts and interests',
  },
  {
    name: 'network-saving',
    email: 'saver@mivelo.test',
    path: '/v2/',
    description: 'The home of somebody new to it who saves mobile data: a tour, and groups without pictures',
  },
  {
    name: 'network-wide',
    email: 'saver@mivelo.test',
    path: '/home/full',
    description: 'A wide screen that has the network in place of the main app’s home, variant B',
  },
];
