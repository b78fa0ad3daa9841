import type { PostDetails } from '@/services/groups/Group';
import type { WalletActivity } from '@/stores/money/WalletActivity';

/** Navigation parameters of the refund page: a transaction, or a group with its price. */
export interface RefundRequest
  extends Partial<Pick<WalletActivity, 'walletActivityId' | 'amountNoFee' | 'promoDiscount' | 'fee'>>,
    Partial<Pick<PostDetails, 'priceNoFee' | 'priceWithFee' | 'frequency'>> {
  postId?: number | string;
  postTitle?: string;
  /** If set, the user can request the refund. Otherwise the page is only informative. */
  moneyInId?: string;
  /** Route to open after the request. */
  redirectPage?: string;
}
