/*
 * Builds cases for the page that creates a group, from rows of an account and a service.
 */
import type { Case } from '../control/cases.ts';

/**
 * The service is the last part of the path, and may bring a query string with it.
 */
type CaseRow = [name: string, person: string, service: string, description: string];

const rows: CaseRow[] = [
  ['create', 'visitor', 'netflix', 'A new group of a service with several plans, by who has no phone number'],
  ['create-own-price', 'member', 'curiosity_stream', 'A new group of a service whose price its owner says'],
  ['create-invitation', 'member', 'youtube_premium', 'A new group whose members get an invitation link'],
  ['create-annual', 'member', 'office_365', 'A new group of a service that is paid once a year'],
  [
    'create-custom',
    'member',
    'custom',
    'A new group of something of no listed service, which the operator approves',
  ],
  ['create-free', 'visitor', 'netflix?promo=free_4_ever', 'A new group whose own share Mivelo pays'],
  ['create-to-prove', 'prover', 'netflix', 'A new owner who has to prove the subscription, on phones'],
  [
    'create-asked-for-proof',
    'asked',
    'netflix',
    'A new owner who may prove the subscription, and gives a phone number first, on phones',
  ],
];

/**
 * The service goes into the path without encoding: netflix?promo=free_4_ever becomes
 * /create/netflix?promo=free_4_ever. Encoding it would make the question mark a part of the
 * service's name.
 */
export const cases: Case[] = rows.map(([name, person, service, description]) => ({
  name,
  email: `${person}@mivelo.test`,
  path: `/create/${service}`,
  description,
}));
