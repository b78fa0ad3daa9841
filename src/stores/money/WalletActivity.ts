import type { MoneyLike } from '@/lib/Money';

/** A movement of money, as the financial service tells it. */
export interface WalletActivity {
  walletActivityId: number;
  type?: 'PAYMENT' | 'PAYOUT' | 'PROMO' | 'WITHDRAW' | 'REFUND';
  /** Received or sent, how a payout came about, or what was bought in the feature store. */
  subType?: string;
  status?: string;
  creationDate?: string;
  /** From when on the amount can be used. */
  commitTime?: string;
  postId?: number;
  postTitle?: string;
  /** Of the card or the bank account; its last four characters are shown. */
  last4?: string;
  otherFullName?: string;
  username?: string;
  moneySign?: 'positive' | 'negative' | 'none';
  amountNoFee?: MoneyLike;
  fee?: MoneyLike;
  totAmount?: MoneyLike;
  totAmountWithDiscount?: MoneyLike;
  promoDiscount?: MoneyLike;
  feeDiscount?: MoneyLike;
  /** The promotions that lowered the amount and the fee. */
  promoTag?: string;
  promoTagFee?: string;
  canRefund?: boolean;
  /** The transaction whose receipt can be had. */
  parentTransactionId?: string | number;
}

const openStates = ['SUBMITTED', 'BLOCKED'];

/** Whether a payout is on its way, by the name that the service has for that: its own, or the one in the wallet's history. */
export const isPayoutOpen = (status: string | undefined): boolean => openStates.includes(status ?? '');
