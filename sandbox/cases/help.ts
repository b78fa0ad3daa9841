/*
 * Lists the help pages as seen by different accounts. One path can show different things: /faqs is
 * opened by an ordinary member, by an account of a closed market and by one that can only
 * withdraw, and /faqs/service-support also by one that has to hand in missing data.
 */
import type { Case } from '../control/cases.ts';

export const cases: Case[] = [
  {
    name: 'help',
    email: 'member@mivelo.test',
    path: '/faqs',
    description: 'What people ask most, with a way to support',
  },
  {
    name: 'help-groups',
    email: 'member@mivelo.test',
    path: '/faqs/post',
    description: 'Questions about groups',
  },
  {
    name: 'help-form',
    email: 'member@mivelo.test',
    path: '/faqs/service-support',
    description: 'A ticket for support',
  },
  {
    name: 'help-closed',
    email: 'closed@mivelo.test',
    path: '/faqs',
    description: 'Help in a market that has closed',
  },
  {
    name: 'help-forced',
    email: 'payout@mivelo.test',
    path: '/faqs',
    description: 'Help for an account that can only withdraw',
  },
  {
    name: 'help-missing-data',
    email: 'unverified@mivelo.test',
    path: '/faqs/service-support',
    description: 'Only the form, for an account that has to hand in missing data',
  },
];
