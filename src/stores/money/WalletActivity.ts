import type { MoneyLike } from '@/lib/Money';

export interface WalletActivity {
  walletActivityId: number;
  type?: 'PAYMENT' | 'PAYOUT' | 'PROMO' | 'WITHDRAW' | 'REFUND';
  /**
   * Whether a payment was received or sent, what triggered a payout, or the item bought in the feature store.
   */
  subType?: string;
  status?: string;
  creationDate?: string;
  /** When the amount becomes available. */
  commitTime?: string;
  postId?: number;
  postTitle?: string;
  /** Number of the card or bank account. Only its last four characters are shown. */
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
  promoTag?: string;
  promoTagFee?: string;
  canRefund?: boolean;
  /** Transaction that has the receipt. */
  parentTransactionId?: string | number;
}

const pendingStatuses = ['SUBMITTED', 'BLOCKED'];

/**
 * Whether a payout is pending. Accepts the status of the payout service and the one in the wallet's history.
 */
export const isPayoutPending = (status: string | undefined): boolean =>
  pendingStatuses.includes(status ?? '');
