import { expect, it } from 'vitest';
import { groupFacts, hasAmount } from './groupFacts';
import type { OwnGroup, OwnTab } from './OwnGroup';

const createGroup = (details: Partial<OwnGroup['details']>, me: OwnGroup['me']): OwnGroup => ({
  admin: { id: 1, name: 'Anna', surname: 'Bianchi' },
  details: {
    id: 7,
    title: 'Music',
    status: 'active',
    frequency: 'monthly',
    totalSlots: 4,
    freeSlots: 1,
    price: { value: 3, currency: 'EUR' },
    fee: { value: 0, currency: 'EUR' },
    ...details,
  },
  me: { nextRenewal: '2027-01-05', youWillLeave: '2027-01-31', ...me },
});

type Details = Partial<OwnGroup['details']>;
const custom: Details = { status: 'pending_verification', serviceTag: 'custom' };
const closing: Details = { status: 'suspended', closedAt: '2027-02-01' };

it.each<[OwnTab, Details, OwnGroup['me']['status'], string, string | undefined, 'costs' | 'no amount']>([
  ['joined', {}, 'joiner', 'GroupCard.status_participating', '2027-01-05', 'costs'],
  [
    'joined',
    { status: 'pending_verification' },
    'joiner',
    'GroupCard.status_participating',
    '2027-01-05',
    'costs',
  ],
  ['joined', {}, 'pending_payment', 'PostCard.Label.pendingPayment', '2027-01-05', 'no amount'],
  ['joined', {}, 'inside', 'GroupCard.status_leaving', '2027-01-31', 'costs'],
  ['joined', {}, 'suspended', 'GroupCard.status_leaving', '2027-01-31', 'no amount'],
  ['joined', closing, 'joiner', 'GroupCard.status_closing', '2027-01-31', 'no amount'],
  ['pending', {}, 'pending', 'GroupCard.status_pending', undefined, 'costs'],
  ['pending', { freeSlots: 0 }, 'pending', 'GroupCard.status_pending', undefined, 'costs'],
  // A status that the app doesn't know yet.
  ['pending', {}, 'wait_listed' as 'pending', 'GroupCard.status_pending', undefined, 'costs'],
  ['pending', { freeSlots: 0 }, 'inside', 'PostCard.Label.accepted', undefined, 'costs'],
  ['created', {}, 'owner', 'GroupCard.status_active', undefined, 'costs'],
  ['created', { freeSlots: 0 }, undefined, 'GroupCard.status_active', undefined, 'no amount'],
  ['created', { status: 'pending_verification' }, 'owner', 'GroupCard.status_active', undefined, 'costs'],
  ['created', custom, 'owner', 'GroupCard.status_verify', undefined, 'no amount'],
  ['created', closing, 'owner', 'GroupCard.status_closing', '2027-02-01', 'no amount'],
  ['created', { ...closing, status: 'ended' }, 'owner', 'GroupCard.status_closed', '2027-02-01', 'no amount'],
])('%s: %j for "%s" is %s until %s, and %s', (tab, details, status, text, date, amount) => {
  const ownGroup = createGroup(details, { status });
  const facts = groupFacts[tab](ownGroup);
  expect(facts.find(({ name }) => name === 'GroupCard.status')?.text).toBe(text);
  expect(facts.find((fact) => fact.date)?.date).toBe(date);
  // A membership that ends has no renewal.
  const isLeaving = facts.some(({ name }) => name === 'GroupCard.leaving');
  expect(facts.some(({ name }) => name === 'GroupCard.renewal')).toBe(tab !== 'created' && !isLeaving);
  expect(hasAmount(tab, ownGroup)).toBe(amount === 'costs');
});
