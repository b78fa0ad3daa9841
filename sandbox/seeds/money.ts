import type { PaymentCourse } from '../outside/testCards.ts';
import type { BankAccount } from './payoutAccounts.ts';
import { shopperCards } from './shoppers.ts';
import type { FeatureTag, PlanPeriod } from './store.ts';
import { daysAgo } from './time.ts';

/** Format of amounts in requests and responses. The sandbox's own records use cents. */
export interface Money {
  value: number;
  currency: string;
}

export interface Card {
  brand: string;
  last4: string;
  expMonth: number;
  expYear: number;
  owner: string;
}

/** Payment of a share. Its status advances when the app polls. */
export interface PayRequest {
  id: string;
  accountId: number;
  groupId: number;
  idempotencyId: string;
  status: 'SUBMITTED' | 'REQUIRES_ACTION' | 'SUCCESS' | 'ERROR' | 'FAILED';
  clientSecret: string | null;
  errorCode: string | null;
  createdAt: string;
  last4: string;
  course: PaymentCourse;
  /** The user has confirmed the payment at the bank. */
  isAgreed: boolean;
}

interface TransactionBase {
  id: number;
  accountId: number;
  groupId: number | null;
  amount: number;
  currency: string;
  /** Identifies a request. A retry has the same id and moves no more money. */
  idempotencyId: string;
  at: string;
  /** Last digits of the card or bank account. Null for the wallet. */
  last4: string | null;
}

type RefundStatus = 'REFUND_PENDING' | 'REFUND_DECLINED' | 'REFUNDED';

/** Payment of a share by a member. Discounts don't reduce the `price` that the owner receives. */
export interface Charge extends TransactionBase {
  kind: 'charge';
  groupId: number;
  ownerId: number;
  price: number;
  fee: number;
  discount: number;
  feeDiscount: number;
  promoTag: string | null;
  promoTagFee: string | null;
  refund: { status: RefundStatus; message: string; at: string } | null;
}

export interface Refund extends TransactionBase {
  kind: 'refund';
  chargeId: number;
}

export interface Payout extends TransactionBase {
  kind: 'payout';
  fee: number;
  status: 'BLOCKED' | 'SETTLED' | 'FAILED';
  isAutomatic: boolean;
  course?: PayoutCourse;
}

/** Outcome of a payout, which the app polls for. */
export interface PayoutCourse {
  /** Number of polls until the payout completes. */
  waits: number;
  /** The bank returns the money. */
  fails?: boolean;
}

/** Purchase of a store feature, or fee for an inactive wallet. */
export interface Order extends TransactionBase {
  kind: 'order';
  subType: FeatureTag | 'PURCHASE' | 'INACTIVE_FEE';
  /** Duration of the feature. Null for other orders. */
  period: PlanPeriod | null;
}

/** Payment from Mivelo into a wallet, for a promotion. */
export interface Reward extends TransactionBase {
  kind: 'reward';
  promoTag: string;
  friendId?: number;
}

/** All transactions. Balances and histories are calculated from these records. */
export type Transaction = Charge | Refund | Payout | Order | Reward;

export const moneySeeds = () => ({
  cards: {
    200102: { brand: 'visa', last4: '4242', expMonth: 11, expYear: 2031, owner: 'Marco Ferri' },
    200109: { brand: 'visa', last4: '4242', expMonth: 2, expYear: 2030, owner: 'Rita Monti' },
    200142: { brand: 'visa', last4: '4242', expMonth: 5, expYear: 2031, owner: 'Gino Tosi' },
    200143: { brand: 'visa', last4: '4242', expMonth: 6, expYear: 2031, owner: 'Lia Fabbri' },
    200147: { brand: 'visa', last4: '4242', expMonth: 8, expYear: 2031, owner: 'Nora Pavan' },
    200110: { brand: 'mastercard', last4: '4444', expMonth: 7, expYear: 2029, owner: 'Bruno Sala' },
    210005: { brand: 'visa', last4: '4242', expMonth: 9, expYear: 2028, owner: 'Elisa Ferrara' },
    ...shopperCards(),
  } as Record<number, Card>,
  /** Completed card replacements, each as account id and idempotency key. */
  cardChanges: [] as string[],
  /** Cards that the payment provider has accepted, by payment method. */
  paymentMethods: {} as Record<string, Omit<Card, 'owner'>>,
  /** Client secrets that allow a card to be saved once. */
  cardSetups: [] as string[],
  /** Bank accounts known to the payment provider, by token. */
  bankTokens: {} as Record<string, Omit<BankAccount, 'bankName'> & { refusal?: string | undefined }>,
  /** Members who have warned the group's owner that they will request a refund. */
  refundAlerts: [
    {
      accountId: 200110,
      groupId: 400_209,
      message: 'Non riesco a entrare da ieri.',
      at: daysAgo(0.1),
    },
    { accountId: 200110, groupId: 400_210, message: 'La password non va più.', at: daysAgo(2) },
  ],
  /** Outcome of the next payment. Overrides the outcome of the test card. */
  nextPayment: null as PaymentCourse | null,
  payoutCourse: { waits: 2 } as PayoutCourse,
  /** Cluster of accounts in closed markets. Users in "B" can withdraw the whole wallet. */
  closedMarkets: { 200105: 'B', 200132: 'B' } as Record<number, 'A' | 'B' | 'J'>,
  currencies: { US: 'USD', GB: 'GBP', MX: 'MXN' } as Record<string, string>,
});
