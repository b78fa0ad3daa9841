/*
 * Defines the features for sale and seeds two catalogues and one order that stays in process.
 * Small functions build the items, so the catalogues that offer the same feature hold separate
 * objects with equal plan ids. The order repeats the feature, period and price of its plan instead
 * of pointing to the plan's id.
 */
import type { PaymentCourse } from '../outside/testCards.ts';
import { WAITING_SHOPPER } from './personIds.ts';
import { daysAgo } from './time.ts';

export type FeatureTag = 'NO_FEE' | 'AUTO_PAYOUT_FEATURE' | 'DEDICATED_SUPPORT';

export type PlanPeriod = 'MONTHLY' | 'TWO_MONTH' | 'THREE_MONTH' | 'SIX_MONTH' | 'ANNUAL' | 'FOREVER';

/** Duration and price of a feature, in cents of the buyer's currency. */
export interface StorePlan {
  id: number;
  period: PlanPeriod;
  price: number;
  /**
   * Can be 0, as in the monthly automatic payout, so test for undefined and not for a falsy value,
   * or a free plan would cost its full 99 cents.
   */
  discountedPrice?: number;
}

interface StoreCatalog {
  id: number;
  items: { tag: FeatureTag; plans: StorePlan[] }[];
}

/** Order in the store. The payment and the feature start once the order succeeds. */
export interface StoreOrder {
  id: string;
  /** Idempotency key from the page. */
  uuid: string;
  accountId: number;
  tag: FeatureTag;
  period: PlanPeriod;
  price: number;
  /** Last digits of the card. Null for the wallet. */
  last4: string | null;
  status: 'IN_PROCESS' | 'SUCCESS' | 'FAILED';
  errorsCode: string[];
  at: string;
  course: PaymentCourse;
}

/**
 * Plan ids are unique across the three features, 1 to 9, so an id alone identifies the plan. The
 * monthly price of 299 is repeated in the seeded order below.
 */
const noFee = (): StoreCatalog['items'][number] => ({
  tag: 'NO_FEE',
  plans: [
    { id: 1, period: 'MONTHLY', price: 299 },
    { id: 2, period: 'SIX_MONTH', price: 1499, discountedPrice: 1199 },
    { id: 3, period: 'ANNUAL', price: 2999, discountedPrice: 1999 },
  ],
});
const automaticPayout = (): StoreCatalog['items'][number] => ({
  tag: 'AUTO_PAYOUT_FEATURE',
  plans: [
    { id: 4, period: 'FOREVER', price: 2499 },
    { id: 5, period: 'ANNUAL', price: 899 },
    { id: 6, period: 'MONTHLY', price: 99, discountedPrice: 0 },
  ],
});
const support = (): StoreCatalog['items'][number] => ({
  tag: 'DEDICATED_SUPPORT',
  plans: [
    { id: 7, period: 'MONTHLY', price: 99 },
    { id: 8, period: 'THREE_MONTH', price: 249, discountedPrice: 199 },
    { id: 9, period: 'FOREVER', price: 1999 },
  ],
});

/**
 * Exported so that other code can refer to the order whose course waits for ever, and which
 * therefore remains "IN_PROCESS".
 */
export const WAITING_ORDER = 'order-without-end';

export const storeSeeds = () => ({
  storeCatalogs: {
    test_catalog: { id: 31, items: [automaticPayout(), noFee()] },
    test_support_catalog: { id: 32, items: [support(), automaticPayout(), noFee()] },
  } as Record<string, StoreCatalog>,
  storeOrders: [
    {
      id: WAITING_ORDER,
      uuid: 'seed-order-never-ends',
      accountId: WAITING_SHOPPER,
      tag: 'NO_FEE',
      period: 'MONTHLY',
      price: 299,
      last4: '5126',
      status: 'IN_PROCESS',
      errorsCode: [],
      at: daysAgo(0),
      course: { waits: 'for ever' },
    },
  ] as StoreOrder[],
});
