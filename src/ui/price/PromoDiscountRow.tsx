import { observer } from 'mobx-react-lite';
import { Money } from '@/lib/Money';
import { isFeeToken, type PromoDiscount } from '@/services/groups/promoPricing';
import { Price } from '../text/Price';
import { PostSummaryRow } from './PostSummaryRow';

export const PromoDiscountRow = observer(function PromoDiscountRow({ token, amount }: PromoDiscount) {
  const kind = isFeeToken(token) ? 'promoFee' : 'promo';
  return (
    <PostSummaryRow
      title={`PostSummary.${kind}`}
      tooltip={`PostSummary.${kind}Tooltip.description`}
      inject={[Money.toString(amount)]}
    >
      <Price value={amount} sign="negative" symbol />
    </PostSummaryRow>
  );
});
