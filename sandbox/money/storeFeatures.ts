/*
 * Derives the store features of an account from its paid orders in the ledger; no separate list of
 * active features is kept. An order with a period counts as a purchase, its expiry is calculated
 * from its date and period, and a feature is active while at least one purchase of it is still
 * running. Changing or adding a ledger entry therefore changes the result of the next call.
 */
import dayjs from 'dayjs';
import type { Order } from '../seeds/money.ts';
import type { FeatureTag, PlanPeriod } from '../seeds/store.ts';
import { transactionsOf } from './ledger.ts';

/**
 * Length of each plan in months. Null means that the purchase never expires, which `expiryOf`
 * passes on as null.
 */
const months: Record<PlanPeriod, number | null> = {
  MONTHLY: 1,
  TWO_MONTH: 2,
  THREE_MONTH: 3,
  SIX_MONTH: 6,
  ANNUAL: 12,
  FOREVER: null,
};

/**
 * An order whose period isn't null. `purchasesOf` filters for this, so the other functions can
 * look up `months` without a check.
 */
type Purchase = Order & { subType: FeatureTag; period: PlanPeriod };

/** Store features that the account has paid for, oldest first, including expired ones. */
export const purchasesOf = (accountId: number): Purchase[] =>
  transactionsOf('order').filter(
    (order): order is Purchase => order.accountId === accountId && order.period !== null,
  );

/** Returns null for purchases that never expire. */
export function expiryOf({ at, period }: Pick<Purchase, 'at' | 'period'>): string | null {
  // Calendar months, not blocks of 30 days: Day.js keeps the day of the month and falls back to
  // the last day of a shorter month, so 31 January plus one month is the end of February.
  const monthCount = months[period];
  return monthCount === null ? null : dayjs(at).add(monthCount, 'month').toISOString();
}

/**
 * Finds the oldest purchase of the feature that is still running. The distant date replaces the
 * null of purchases without expiry, so that the comparison holds for them too. A purchase that
 * expires at this very moment no longer counts.
 */
export const runningPurchase = (accountId: number, tag: FeatureTag): Purchase | undefined =>
  purchasesOf(accountId).find(
    (one) => one.subType === tag && Date.parse(expiryOf(one) ?? '9999-12-31') > Date.now(),
  );

/**
 * `placeOrder` uses this to refuse a second purchase while one is running; after the expiry, the
 * feature can be bought again.
 */
export const hasFeature = (accountId: number, tag: FeatureTag): boolean =>
  runningPurchase(accountId, tag) !== undefined;
