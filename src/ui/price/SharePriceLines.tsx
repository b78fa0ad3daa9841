import type { SharePrice } from '@/kit/data/useSharePrice';
import type { MoneyLike } from '@/lib/Money';
import type { PostDetails } from '@/services/groups/Group';
import { isFeeToken } from '@/services/groups/promoPricing';
import { Price } from '../text/Price';
import { PostSummaryRow } from './PostSummaryRow';
import { PromoDiscountRow } from './PromoDiscountRow';

interface SharePriceLinesProps {
  post: Pick<PostDetails, 'priceNoFee' | 'fee'>;
  price: SharePrice;
}

export function SharePriceLines({ post, price }: SharePriceLinesProps) {
  const { total, discounts, isFeeWaived } = price;
  const discountRowsOf = (isOnFee: boolean) =>
    discounts
      .filter(({ token }) => isFeeToken(token) === isOnFee)
      .map((discount) => <PromoDiscountRow key={String(isOnFee)} {...discount} />);
  const renderAmount = (value: MoneyLike) => <Price value={value} />;
  return (
    <>
      <PostSummaryRow title="PostSummary.expenses">{renderAmount(post.priceNoFee)}</PostSummaryRow>
      {discountRowsOf(false)}
      <PostSummaryRow title="PostSummary.taxes">
        {isFeeWaived ? <s>{renderAmount(post.fee)}</s> : renderAmount(post.fee)}
      </PostSummaryRow>
      {discountRowsOf(true)}
      <div className="SharePriceLines--total">
        <PostSummaryRow title="PostSummary.total">{renderAmount(total)}</PostSummaryRow>
      </div>
    </>
  );
}
