import type { PostDetails } from '@/services/groups/Group';
import type { WalletActivity } from '@/stores/money/WalletActivity';

/** What whoever leads to a refund hands over: a movement of money, or a group with its price. */
export interface RefundRequest
  extends Partial<Pick<WalletActivity, 'walletActivityId' | 'amountNoFee' | 'promoDiscount' | 'fee'>>,
    Partial<Pick<PostDetails, 'priceNoFee' | 'priceWithFee' | 'frequency'>> {
  postId?: number | string;
  postTitle?: string;
  /** Present when the share is to be asked back, and not only to be told how that goes. */
  moneyInId?: string;
  /** Where to go once the request is sent. */
  redirectPage?: string;
}
