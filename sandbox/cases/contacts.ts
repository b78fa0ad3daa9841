/*
 * Lists pages about contacts, friends and profiles, each with the account that opens it. The paths
 * and addresses are written out here rather than taken from the seeds, so the profile ids 200101
 * and 200102 must go on matching the people the descriptions speak of.
 */
import type { Case } from '../control/cases.ts';

export const cases: Case[] = [
  {
    name: 'contacts',
    email: 'owner@mivelo.test',
    path: '/social',
    description: 'Friends, a request, suggestions',
  },
  {
    name: 'asked-by-many',
    email: 'giulia.moretti@people.test',
    path: '/social',
    description: 'More requests to become a contact than the page shows',
  },
  { name: 'find-friends', email: 'visitor@mivelo.test', path: '/contacts', description: 'Friends elsewhere' },
  {
    name: 'contacts-step',
    email: 'newcomer@mivelo.test',
    path: '/welcome_v2/contacts',
    description: 'The welcome looks for friends',
  },
  {
    name: 'profile',
    email: 'visitor@mivelo.test',
    path: '/profile/200101',
    description: 'A stranger’s profile, with groups',
  },
  {
    name: 'profile-asking',
    email: 'owner@mivelo.test',
    path: '/profile/200102',
    description: 'The profile of somebody who would like to be a contact',
  },
];
