import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { literalCurrencyToSymbol, Money, type MoneyLike } from '@/lib/Money';
import type { FeedPost } from '@/services/groups/Group';
import type { PaidPeriod } from '@/services/groups/paidPeriod';
import { FrequencyLabel } from '../cards/FrequencyLabel';
import { useDiscountedPostPrice } from '../data/useDiscountedPostPrice';
import { useMineTexts } from './useMineTexts';

type Details = FeedPost['details'];

interface AmountProps {
  label: ReactNode;
  amount: MoneyLike;
  isDiscounted?: boolean;
}

const Amount = observer(function Amount({ label, amount, isDiscounted = false }: AmountProps) {
  const hasValue = amount.value !== 0 || isDiscounted;
  return (
    <p className="GroupCard--amount" data-discounted={isDiscounted || undefined}>
      <small>{label}</small>
      <b>{hasValue ? Money.toString(amount) : `${literalCurrencyToSymbol(amount.currency)}—`}</b>
    </p>
  );
});

type DetailsWithPeriod = Details & { period: PaidPeriod };

/** Amount of the user's next payment. */
export function PaidAmount({ isRenewal, period, ...details }: DetailsWithPeriod & { isRenewal: boolean }) {
  const { t } = useMineTexts();
  const { id, price, fee, frequency } = details;
  const [amount, isDiscounted] = useDiscountedPostPrice(
    { sharingPostId: id, monthlyPrice: price, feePrice: fee, frequency },
    false,
    isRenewal,
  );
  // A discount applies only to the next payment.
  const isMonthly = period === 'monthly' && !isDiscounted;
  const label = isMonthly ? (
    t('GroupCard.monthly')
  ) : (
    <FrequencyLabel variant={period} discounted={isDiscounted} />
  );
  return <Amount label={label} amount={amount} isDiscounted={isDiscounted} />;
}

/** Sum of the payments of all members. */
export function EarnedAmount({ price, totalSlots, freeSlots, period }: DetailsWithPeriod) {
  const { t } = useMineTexts();
  if (freeSlots === undefined) return null;
  return (
    <Amount
      label={period !== 'once' && t('GroupCard.earning', { context: period })}
      amount={Money.multiply(price, totalSlots - freeSlots)}
    />
  );
}
