import type { MoneyLike } from '@/lib/Money';

/** What whoever leads to a refund hands over: a movement of money, or a group with its price. */
export interface RefundRequest {
  postId?: number | string;
  postTitle?: string;
  walletActivityId?: number;
  /** Present when the share is to be asked back, and not only to be told how that goes. */
  moneyInId?: string;
  amountNoFee?: MoneyLike;
  monthlyPrice?: MoneyLike;
  priceNoFee?: MoneyLike;
  fee?: MoneyLike;
  /** Where to go once the request is sent. */
  redirectPage?: string;
}
