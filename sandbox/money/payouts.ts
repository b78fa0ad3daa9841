import { randomUUID } from 'node:crypto';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Money, Payout } from '../seeds/money.ts';
import { state } from '../state.ts';
import { hasVerifiedIdentity, payoutAccountOf } from '../world/verification.ts';
import { recordTransaction, transactionsOf } from './ledger.ts';
import { centsOf, currencyOf, money } from './money.ts';
import { hasFeature } from './storeFeatures.ts';
import { balanceOf } from './wallet.ts';

/** Fee for payouts up to `FEE_THRESHOLD`. Both are in cents. */
const FEE = 100;
const FEE_THRESHOLD = 1000;

export const feeDetailsOf = (account: Account) => {
  const currency = currencyOf(account);
  return { feeEnabled: true, feeAmount: money(FEE, currency), feeThreshold: money(FEE_THRESHOLD, currency) };
};

/**
 * Starts a payout to the bank account. A repeated idempotency id returns the earlier payout, whatever its
 * status.
 */
export function payOut(account: Account, requestedAmount: Money, idempotencyId: string): Payout {
  const amount = centsOf(requestedAmount);
  const earlier = transactionsOf('payout').find(
    (one) => one.accountId === account.id && one.idempotencyId === idempotencyId,
  );
  if (earlier && earlier.amount !== amount) refuse(409, 'IDEMPOTENCY_ID_IN_USE');
  if (earlier) return earlier;

  const { bank, migrationsStatus } = payoutAccountOf(account);
  if (!account.risk.doPayout || migrationsStatus !== 'COMPLETED') refuse(403, 'PAYOUT_NOT_ALLOWED');
  if (!hasVerifiedIdentity(account)) refuse(403, 'ACCOUNT_NOT_VERIFIED');
  if (!bank) refuse(409, 'BANK_ACCOUNT_NOT_FOUND');
  if (requestedAmount.currency !== currencyOf(account)) refuse(400, 'INVALID_CURRENCY');
  if (amount < FEE + 100 || amount > balanceOf(account).available) refuse(400, 'INVALID_AMOUNT');
  return recordTransaction<Payout>({
    kind: 'payout',
    accountId: account.id,
    groupId: null,
    amount,
    currency: requestedAmount.currency,
    fee: amount <= FEE_THRESHOLD ? FEE : 0,
    idempotencyId,
    last4: bank.last4,
    status: 'BLOCKED',
    isAutomatic: false,
    course: { ...state.payoutCourse },
  });
}

/** Pays out the whole balance without a fee. */
export const payOutAll = (
  account: Account,
  details: Pick<Payout, 'last4' | 'status' | 'isAutomatic' | 'course'>,
): Payout =>
  recordTransaction<Payout>({
    kind: 'payout',
    accountId: account.id,
    groupId: null,
    amount: balanceOf(account).available,
    currency: currencyOf(account),
    fee: 0,
    idempotencyId: `whole-balance-${randomUUID()}`,
    ...details,
  });

/** Payouts progress with each status request, not with time. */
function advance(payout: Payout): void {
  const { course, status } = payout;
  if (!course || status !== 'BLOCKED') return;
  if (course.waits > 0) course.waits -= 1;
  else payout.status = course.fails ? 'FAILED' : 'SETTLED';
}

export function checkPayout(account: Account, id: number): 'SUBMITTED' | 'SUCCESS' | 'FAILED' {
  const payout =
    transactionsOf('payout').find((one) => one.accountId === account.id && one.id === id) ??
    refuse(404, 'PAYOUT_NOT_FOUND');
  advance(payout);
  return ({ BLOCKED: 'SUBMITTED', SETTLED: 'SUCCESS', FAILED: 'FAILED' } as const)[payout.status];
}

export function checkPayouts(account: Account): void {
  for (const payout of transactionsOf('payout')) if (payout.accountId === account.id) advance(payout);
}

/** Pays out the balances of all users with automatic payouts. Returns their number. */
export function payOutAutomatically(): number {
  const dueAccounts = state.accounts.filter(
    (account) =>
      hasFeature(account.id, 'AUTO_PAYOUT_FEATURE') &&
      account.risk.doPayout &&
      hasVerifiedIdentity(account) &&
      payoutAccountOf(account).bank &&
      balanceOf(account).available > 0,
  );
  for (const account of dueAccounts) {
    const last4 = payoutAccountOf(account).bank?.last4 ?? null;
    payOutAll(account, { last4, status: 'SETTLED', isAutomatic: true });
  }
  return dueAccounts.length;
}
