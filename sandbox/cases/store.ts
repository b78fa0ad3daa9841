/*
 * Covers the store from browsing to the status of an order, with accounts that differ in card,
 * money and purchases.
 */
import type { Case } from '../control/cases.ts';
import { WAITING_ORDER } from '../seeds/store.ts';

type CaseRow = [name: string, person: string, path: string, description: string];

/**
 * WAITING_ORDER comes from the seeds, so the path of store-waiting follows if that value changes.
 * The two payment paths lead straight to one feature, without passing through the store's front
 * page.
 */
const rows: CaseRow[] = [
  ['store', 'shopper', '/store', 'The store, with a card and enough money in the wallet to pay'],
  ['store-no-card', 'no-card', '/store/NO_FEE/payment/MONTHLY', 'A feature to buy, without a card'],
  ['store-short', 'short', '/store/NO_FEE/payment/ANNUAL', 'A feature that costs more than the wallet has'],
  ['store-running', 'subscriber', '/store', 'A feature that runs, and can’t be bought again'],
  ['store-purchases', 'subscriber', '/store/purchases', 'What somebody has bought'],
  ['store-waiting', 'waiting', `/store/${WAITING_ORDER}/status`, 'An order that never ends'],
];

export const cases: Case[] = rows.map(([name, person, path, description]) => ({
  name,
  email: `${person}@mivelo.test`,
  path,
  description,
}));
