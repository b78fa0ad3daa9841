import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Charge, Refund } from '../seeds/money.ts';
import { newPromoToken } from '../seeds/newPromoToken.ts';
import { DAY } from '../seeds/time.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from '../world/find.ts';
import { newId } from '../world/newId.ts';
import { groupNotificationData } from '../world/notificationData.ts';
import { notify } from '../world/notify.ts';
import { membershipOf } from '../world/standing.ts';
import { lastCharge, recordTransaction, transactionsOf } from './ledger.ts';
import { money } from './money.ts';

/** Days during which a member can request a refund, and the owner can't withdraw the share. */
const REFUND_DAYS = 25;

export const blockedUntil = ({ at }: Charge): number => Date.parse(at) + REFUND_DAYS * DAY;

/** True while the payment can be refunded, or a refund request is pending. */
export const isBlocked = (charge: Charge): boolean =>
  blockedUntil(charge) > Date.now() || charge.refund?.status === 'REFUND_PENDING';

export const canRefund = (charge: Charge): boolean => !charge.refund && blockedUntil(charge) > Date.now();

const findCharge = (account: Account, id: unknown): Charge =>
  transactionsOf('charge').find((one) => one.accountId === account.id && one.id === Number(id)) ??
  refuse(404, 'PAYMENT_NOT_FOUND');

export function askRefund(account: Account, chargeId: unknown, message: string): void {
  const charge = findCharge(account, chargeId);
  if (!canRefund(charge)) refuse(409, 'REFUND_NOT_ALLOWED');
  charge.refund = { status: 'REFUND_PENDING', message, at: new Date().toISOString() };
}

export function cancelRefund(account: Account, chargeId: unknown): void {
  const charge = findCharge(account, chargeId);
  if (charge.refund?.status !== 'REFUND_PENDING') refuse(409, 'REFUND_NOT_PENDING');
  charge.refund = null;
}

/**
 * The help desk's decision. A granted refund returns the price to the card and the fee as a coupon, and ends
 * the membership that it has paid for.
 */
export function answerRefund(charge: Charge, isGranted: boolean): void {
  if (charge.refund?.status !== 'REFUND_PENDING') refuse(409, 'REFUND_NOT_PENDING');
  const { message } = charge.refund;
  const group = findGroup(charge.groupId);
  if (!isGranted) {
    charge.refund = { status: 'REFUND_DECLINED', message, at: new Date().toISOString() };
    notify(
      charge.accountId,
      'Joiner\\RefundDeclined',
      groupNotificationData(group, findAccount(group.ownerId)),
    );
    return;
  }
  refundToCard(charge, charge.price - charge.discount, message);
  if (charge.fee) grantFeeCoupon(charge);
  const membership = membershipOf({ id: charge.accountId }, group);
  // A later share keeps the membership.
  if (membership && charge === lastCharge(charge.accountId, group.id)) {
    membership.status = 'ended';
    membership.expiresAt = new Date().toISOString();
  }
  notify(charge.accountId, 'Joiner\\RefundGranted', groupNotificationData(group, findAccount(group.ownerId)));
  notify(group.ownerId, 'Admin\\ShareRefunded', groupNotificationData(group, findAccount(charge.accountId)));
}

function refundToCard(charge: Charge, amount: number, message: string): void {
  charge.refund = { status: 'REFUNDED', at: new Date().toISOString(), message };
  if (!amount) return;
  const { id: chargeId, accountId, groupId, currency, last4 } = charge;
  const idempotencyId = `refund-${chargeId}`;
  recordTransaction<Refund>({
    kind: 'refund',
    accountId,
    groupId,
    amount,
    currency,
    last4,
    idempotencyId,
    chargeId,
  });
}

function grantFeeCoupon({ accountId, fee, currency }: Charge): void {
  state.promoTokens.push(
    newPromoToken({
      accountId,
      userPromotionId: newId(),
      promoTag: 'refund_token',
      amount: money(fee, currency),
      discountOn: 'FEE',
      discountFor: 'ALL',
    }),
  );
}
