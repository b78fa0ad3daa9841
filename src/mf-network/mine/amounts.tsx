import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { literalCurrencyToSymbol, Money, type MoneyLike } from '@/lib/Money';
import { FrequencyLabel } from '../cards/FrequencyLabel';
import { useDiscountedPostPrice } from '../data/useDiscountedPostPrice';
import type { OwnGroup } from './OwnGroup';
import { useMineTexts } from './useMineTexts';

type Details = OwnGroup['details'];

interface AmountProps {
  label: ReactNode;
  amount: MoneyLike;
  isDiscounted?: boolean;
}

const Amount = observer(function Amount({ label, amount, isDiscounted = false }: AmountProps) {
  const isShown = amount.value !== 0 || isDiscounted;
  return (
    <p className="GroupCard--amount" data-discounted={isDiscounted || undefined}>
      <small>{label}</small>
      <b>{isShown ? Money.toString(amount) : `${literalCurrencyToSymbol(amount.currency)}—`}</b>
    </p>
  );
});

/** An experience is paid once, so no period is named. */
type Paid = Details & { isOnce: boolean };

/** What the user pays for the next period. */
export function PaidAmount({ isRenewal, isOnce, ...details }: Paid & { isRenewal: boolean }) {
  const { t } = useMineTexts();
  const { id, price, fee, frequency } = details;
  const [amount, isDiscounted] = useDiscountedPostPrice(
    { sharingPostId: id, monthlyPrice: price, feePrice: fee ?? Money.zero(price.currency), frequency },
    false,
    isRenewal,
  );
  // What is taken off counts for this period alone.
  const isMonthly = frequency !== 'annual' && !isDiscounted;
  const period = isMonthly ? (
    t('GroupCard.monthly')
  ) : (
    <FrequencyLabel variant={frequency} discounted={isDiscounted} />
  );
  return <Amount label={!isOnce && period} amount={amount} isDiscounted={isDiscounted} />;
}

/** What all members together bring in. */
export function EarnedAmount({ price, totalSlots, freeSlots, frequency, isOnce }: Paid) {
  const { t } = useMineTexts();
  return (
    <Amount
      label={!isOnce && t('GroupCard.earning', { context: frequency })}
      amount={Money.multiply(price, totalSlots - freeSlots)}
    />
  );
}
