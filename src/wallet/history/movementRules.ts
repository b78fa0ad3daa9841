import dayjs from 'dayjs';
import { Money, type MoneyLike } from '@/lib/Money';
import type { WalletActivity } from '@/stores/money/WalletActivity';

const bought = ['NO_FEE', 'AUTO_PAYOUT_FEATURE', 'DEDICATED_SUPPORT', 'PURCHASE'];

/** Bookings that the operator made to itself. */
const HIDDEN = 'negative_balance_alignment_2019';

/** Refunds before this day had no coupon. */
const FIRST_COUPON = '2019-08-10';

/** Also one of which the service doesn't say what it was. */
export const isHidden = ({ type, promoTag }: WalletActivity): boolean => !type || promoTag === HIDDEN;

/** Something of the feature store. */
export const isPurchase = ({ subType }: WalletActivity): boolean => bought.includes(subType ?? '');

/** What the movement comes to for this user. */
export function amountOf(movement: WalletActivity): MoneyLike | undefined {
  const { subType, totAmount, totAmountWithDiscount, amountNoFee } = movement;
  if (subType === 'SENT' || (isPurchase(movement) && subType !== 'PURCHASE')) return totAmountWithDiscount;
  return subType === 'INACTIVE_FEE' ? totAmount : amountNoFee;
}

export const isRefunded = ({ creationDate, subType, status }: WalletActivity): boolean =>
  !dayjs(creationDate).isBefore(FIRST_COUPON) &&
  subType !== 'RECEIVED' &&
  (status === 'REFUND_PENDING' || status === 'REFUNDED');

/** What the fee comes to where the service doesn't name it. */
const USUAL_FEE = 0.99;

export interface RefundParts {
  /** Goes to where the payment came from. */
  back: MoneyLike;
  /** Comes for the fee. */
  coupon: MoneyLike;
}

/** What a granted refund gives. Nothing where nobody is sure of what was paid. */
export function refundOf({
  amountNoFee,
  promoDiscount,
  fee,
}: Partial<Pick<WalletActivity, 'amountNoFee' | 'promoDiscount' | 'fee'>>): RefundParts | undefined {
  if (!amountNoFee) return undefined;
  return {
    back: promoDiscount ? Money.subtract(amountNoFee, promoDiscount) : amountNoFee,
    coupon: fee ?? Money.of(USUAL_FEE, amountNoFee.currency),
  };
}

/** Whom the money came from or went to. */
export function counterpartOf(movement: WalletActivity): string | undefined {
  const { type, subType, status, last4, otherFullName, username } = movement;
  if (isPurchase(movement)) return undefined;
  if (subType === 'RECEIVED' && otherFullName) return otherFullName;
  const isSettledPromo = type === 'PROMO' && status === 'SETTLED';
  if (subType === 'SENT' || typeof last4 === 'string' || isSettledPromo)
    return (otherFullName || username) ?? undefined;
  return (subType === 'INACTIVE_FEE' && username) || undefined;
}

/** The payments of which there is a receipt. */
export const hasReceipt = (movement: WalletActivity): boolean =>
  Boolean(movement.parentTransactionId) &&
  (isPurchase(movement) ||
    (movement.type === 'PAYMENT' && ['SENT', 'INACTIVE_FEE'].includes(movement.subType ?? '')));
