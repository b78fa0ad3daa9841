import dayjs from 'dayjs';
import { Money, type MoneyLike } from '@/lib/Money';
import type { WalletActivity } from '@/stores/money/WalletActivity';

const purchaseSubTypes = ['NO_FEE', 'AUTO_PAYOUT_FEATURE', 'DEDICATED_SUPPORT', 'PURCHASE'];

/** Promotion tag of the operator's internal bookings. */
const HIDDEN_PROMO_TAG = 'negative_balance_alignment_2019';

/** Date of the first refund with a coupon. */
const FIRST_COUPON = '2019-08-10';

/** Also hides entries without a type. */
export const isHidden = ({ type, promoTag }: WalletActivity): boolean =>
  !type || promoTag === HIDDEN_PROMO_TAG;

/** Whether the entry is a purchase in the feature store. */
export const isPurchase = ({ subType }: WalletActivity): boolean => purchaseSubTypes.includes(subType ?? '');

/** The amount that the user has paid or received. */
export function amountOf(activity: WalletActivity): MoneyLike | undefined {
  const { subType, totAmount, totAmountWithDiscount, amountNoFee } = activity;
  if (subType === 'SENT' || (isPurchase(activity) && subType !== 'PURCHASE')) return totAmountWithDiscount;
  return subType === 'INACTIVE_FEE' ? totAmount : amountNoFee;
}

export const hasRefundSplit = ({ creationDate, subType, status }: WalletActivity): boolean =>
  !dayjs(creationDate).isBefore(FIRST_COUPON) &&
  subType !== 'RECEIVED' &&
  (status === 'REFUND_PENDING' || status === 'REFUNDED');

/** Fallback if the service doesn't return the fee. */
const DEFAULT_FEE = 0.99;

export interface RefundParts {
  /** Goes back to the payment method. */
  back: MoneyLike;
  /** Compensates for the fee. */
  coupon: MoneyLike;
}

/** Returns undefined if the paid amount is unknown. */
export function refundOf({
  amountNoFee,
  promoDiscount,
  fee,
}: Partial<Pick<WalletActivity, 'amountNoFee' | 'promoDiscount' | 'fee'>>): RefundParts | undefined {
  if (!amountNoFee) return undefined;
  return {
    back: promoDiscount ? Money.subtract(amountNoFee, promoDiscount) : amountNoFee,
    coupon: fee ?? Money.of(DEFAULT_FEE, amountNoFee.currency),
  };
}

/** Name of the other user or sender, if there is one. */
export function counterpartOf(activity: WalletActivity): string | undefined {
  const { type, subType, status, last4, otherFullName, username } = activity;
  if (isPurchase(activity)) return undefined;
  if (subType === 'RECEIVED' && otherFullName) return otherFullName;
  const isSettledPromo = type === 'PROMO' && status === 'SETTLED';
  if (subType === 'SENT' || typeof last4 === 'string' || isSettledPromo)
    return (otherFullName || username) ?? undefined;
  return (subType === 'INACTIVE_FEE' && username) || undefined;
}

export const hasReceipt = (activity: WalletActivity): boolean =>
  Boolean(activity.parentTransactionId) &&
  (isPurchase(activity) ||
    (activity.type === 'PAYMENT' && ['SENT', 'INACTIVE_FEE'].includes(activity.subType ?? '')));
