import type { PaymentCourse } from '../outside/testCards.ts';
import type { BankAccount } from './payoutAccounts.ts';
import { shopperCards } from './shoppers.ts';
import type { FeatureTag, PlanPeriod } from './store.ts';
import { daysAgo } from './time.ts';

/** How the services write an amount. In the sandbox's own records amounts are whole cents. */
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

/** The payment of a share. Its state moves on while the app asks for it. */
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
  /** What is still to come of it. */
  course: PaymentCourse;
  /** The customer has told the bank to pay. */
  isAgreed: boolean;
}

interface Moved {
  id: number;
  /** Whose money it is. */
  accountId: number;
  groupId: number | null;
  amount: number;
  currency: string;
  /** An id moves money once. */
  idempotencyId: string;
  at: string;
  /** The end of the card or bank account; null for the wallet. */
  last4: string | null;
}

/** What a member's request to get a share back has come to. */
type RefundStatus = 'REFUND_PENDING' | 'REFUND_DECLINED' | 'REFUNDED';

/** A member has paid a share: the owner gets its price, whatever a promotion has taken off. */
export interface Charge extends Moved {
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

export interface Refund extends Moved {
  kind: 'refund';
  chargeId: number;
}

/** Money that left the wallet for a bank account. */
export interface Payout extends Moved {
  kind: 'payout';
  fee: number;
  status: 'BLOCKED' | 'SETTLED' | 'FAILED';
  isAutomatic: boolean;
  /** What is still to come of it, once the app asks. */
  course?: PayoutCourse;
}

/** How a payout goes on after it was asked for. */
export interface PayoutCourse {
  /** How many times the app asks before it has an answer. */
  waits: number;
  /** The bank sends the money back. */
  fails?: boolean;
}

/** A feature of the store, or what an unused wallet costs. */
export interface Order extends Moved {
  kind: 'order';
  subType: FeatureTag | 'PURCHASE' | 'INACTIVE_FEE';
  /** For how long a feature was bought; null for what is none. */
  period: PlanPeriod | null;
}

/** What Mivelo pays into a wallet for a promotion. */
export interface Reward extends Moved {
  kind: 'reward';
  promoTag: string;
  /** Who was invited, where it is for that. */
  friendId?: number;
}

/** Balances and histories are worked out from these. */
export type Movement = Charge | Refund | Payout | Order | Reward;

/** What the payment side knows, by account. */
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
  /** Accounts with the idempotency ids of replacements that took place. */
  cardChanges: [] as string[],
  /** Cards that the payment provider has accepted, by payment method. */
  paymentMethods: {} as Record<string, Omit<Card, 'owner'>>,
  /** Permissions to save a card that wait to be used, by their secret. */
  cardSetups: [] as string[],
  /** Bank accounts that the payment provider holds, by token. */
  bankTokens: {} as Record<string, Omit<BankAccount, 'bankName'> & { refusal?: string | undefined }>,
  /** Members who told the owner of their group that they will ask for a refund. */
  refundAlerts: [
    {
      accountId: 200110,
      groupId: 400_209,
      message: 'Non riesco a entrare da ieri.',
      at: daysAgo(0.1),
    },
    { accountId: 200110, groupId: 400_210, message: 'La password non va più.', at: daysAgo(2) },
  ],
  /** How the next payment goes on, whatever the card. */
  nextPayment: null as PaymentCourse | null,
  /** The same for payouts, each of them. */
  payoutCourse: { waits: 2 } as PayoutCourse,
  /** By which rules the wallet of somebody in a closed market is wound up. */
  closedMarkets: { 200105: 'B', 200132: 'B' } as Record<number, 'A' | 'B' | 'J'>,
  currencies: { US: 'USD', GB: 'GBP', MX: 'MXN' } as Record<string, string>,
});
