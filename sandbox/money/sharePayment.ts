import { randomUUID } from 'node:crypto';
import { HTTPException } from 'hono/http-exception';
import { testCardOf } from '../outside/testCards.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Group } from '../seeds/groups.ts';
import type { Charge, PayRequest } from '../seeds/money.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from '../world/find.ts';
import { assertMayPay, extendMembership } from '../world/members.ts';
import { isMember } from '../world/standing.ts';
import { recordTransaction } from './ledger.ts';
import { markUsed, releaseTokens, reservedTokens, reserveTokens } from './promoTokens.ts';
import { earnSecondGroup } from './secondGroup.ts';
import { priceShare, totalOf } from './sharePrice.ts';

/**
 * Starts the payment of a share. A repeated idempotency id returns the earlier request, whatever its status.
 */
export function payShare(account: Account, group: Group, idempotencyId: string): PayRequest {
  const earlier = state.payRequests.find(
    (one) => one.accountId === account.id && one.idempotencyId === idempotencyId,
  );
  if (earlier && earlier.groupId !== group.id) refuse(409, 'IDEMPOTENCY_ID_IN_USE');
  if (earlier) return earlier;

  assertMayPay(account, group);
  if (!account.risk.doPayment) refuse(403, 'USER_NOT_AUTHORIZED');
  const { last4 } = state.cards[account.id] ?? refuse(409, 'CARD_NOT_FOUND');
  const request: PayRequest = {
    id: randomUUID(),
    accountId: account.id,
    groupId: group.id,
    idempotencyId,
    status: 'SUBMITTED',
    clientSecret: null,
    errorCode: null,
    createdAt: new Date().toISOString(),
    last4,
    course: { ...(state.nextPayment ?? testCardOf(last4)?.paying) },
    isAgreed: false,
  };
  state.nextPayment = null;
  state.payRequests.push(request);
  // Keeps other payments from using the same discounts meanwhile.
  if (reservedTokens(account, group).length === 0) reserveTokens(account, group);
  processPayment(request);
  return request;
}

/** Payments progress with each status request, not with time. */
export function advancePayments({ accountId, groupId }: Pick<PayRequest, 'accountId' | 'groupId'>): void {
  for (const request of state.payRequests) {
    if (request.accountId !== accountId || request.groupId !== groupId) continue;
    const { waits } = request.course;
    if (typeof waits === 'number' && waits > 0) request.course.waits = waits - 1;
    processPayment(request);
  }
}

function processPayment(request: PayRequest): void {
  const { waits, refusal, asksBank } = request.course;
  if (request.status !== 'SUBMITTED' || waits) return;
  if (refusal) fail(request, refusal);
  else if (asksBank && isPaymentAllowed(findAccount(request.accountId), findGroup(request.groupId))) {
    request.status = 'REQUIRES_ACTION';
    request.clientSecret = `pi_${randomUUID()}_secret_${randomUUID()}`;
  } else receivePayment(request);
}

function fail(request: PayRequest, reason: string): void {
  request.status = 'FAILED';
  request.errorCode = reason.toUpperCase();
  const [person, group] = [{ id: request.accountId }, findGroup(request.groupId)];
  // People who aren't members yet keep the reserved discounts for their next attempt.
  if (isMember(person, group)) releaseTokens(person, group);
}

export function consentText({ accountId, groupId, last4 }: PayRequest): string {
  const group = findGroup(groupId);
  const total = (totalOf(priceShare({ id: accountId }, group)) / 100).toFixed(2);
  return `Mivelo would like ${total} ${group.currency} from your card ending in ${last4}.`;
}

export function setConsent(request: PayRequest, isAgreed: boolean): void {
  if (isAgreed) request.isAgreed = true;
  else fail(request, 'payment_intent_authentication_failure');
}

/** Charges the card after the customer's consent in the bank's window. */
export function confirmPayment(request: PayRequest): void {
  if (request.status === 'SUCCESS') return;
  if (request.status !== 'REQUIRES_ACTION' || !request.isAgreed) refuse(409, 'PAYMENT_NOT_CONFIRMED');
  receivePayment(request);
}

function receivePayment(request: PayRequest): void {
  const account = findAccount(request.accountId);
  const group = findGroup(request.groupId);
  if (!isPaymentAllowed(account, group)) {
    fail(request, 'payment_not_allowed');
    return;
  }
  const { tokens, ...priceDetails } = priceShare(account, group);
  const promoTagOf = (part: string) => tokens.find(({ discountOn }) => discountOn === part)?.promoTag ?? null;
  recordTransaction<Charge>({
    kind: 'charge',
    accountId: account.id,
    groupId: group.id,
    ownerId: group.ownerId,
    amount: totalOf({ ...priceDetails, tokens }),
    currency: group.currency,
    ...priceDetails,
    promoTag: promoTagOf('AMOUNT'),
    promoTagFee: promoTagOf('FEE'),
    idempotencyId: request.idempotencyId,
    last4: request.last4,
    refund: null,
  });
  request.status = 'SUCCESS';
  markUsed(tokens);
  releaseTokens(account, group);
  earnSecondGroup(account, group);
  extendMembership(group.id, account.id);
}

/** Returns false if another payment was faster, or another person took the last slot. */
function isPaymentAllowed(account: Account, group: Group): boolean {
  try {
    assertMayPay(account, group);
    return true;
  } catch (failure) {
    if (failure instanceof HTTPException) return false;
    throw failure;
  }
}
