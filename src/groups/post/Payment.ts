import { StripeStore } from '@/checkout/StripeStore';
import { address, withQuery } from '@/lib/address';
import { inTime } from '@/lib/inTime';
import { latestOnly } from '@/lib/latestOnly';
import { sleep } from '@/lib/sleep';
import { type ErrorValue, failureKind, isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { withIdempotencyId } from '@/services/idempotency';
import { ToastStore } from '@/stores/ToastStore';
import { GroupPart } from './GroupPart';
import { groupsChanged } from './groupsChanged';

export interface PayRequest {
  /** SUBMITTED while it is processed. */
  status?: 'SUCCESS' | 'REQUIRES_ACTION' | 'ERROR' | 'FAILED' | 'SUBMITTED';
  /** With REQUIRES_ACTION: by which the bank's question is known. */
  clientSecret?: string | null;
  /** The payment provider's reason for a refusal. */
  errorCode?: string | null;
}

/** Undefined while nobody knows. */
type IsPaid = boolean | undefined;

const CHECKS = 10;

/** Who knows how it went isn't kept waiting for the group as it is now. */
const PATIENCE_MS = 4000;

const isRefused = (reply: unknown): reply is ErrorValue => isError(reply) && failureKind(reply) === 'refused';

/** For a change that the service knows by an id: it is sent again when the connection breaks, though not after a long wait. */
async function insist<Answer>(send: () => Promise<Answer | ErrorValue>): Promise<Answer | ErrorValue> {
  const reply = await send();
  const isLost = isError(reply) && failureKind(reply) === 'unanswered' && reply.code !== 'ECONNABORTED';
  return isLost ? send() : reply;
}

/** How a share is paid. Whatever gets lost on the way, it is charged once. */
export class Payment extends GroupPart {
  /**
   * False when it was refused, which the user is told; the next call is then a new payment. Undefined while the outcome is
   * open: the next call goes on with this payment, also in another tab or after a reload.
   */
  async pay(): Promise<IsPaid> {
    const isSamePerson = latestOnly().start();
    const { id, loggedUser } = this.group;
    // Each period is a payment of its own.
    const asked = { group: String(id), until: loggedUser.expiredAt ?? null };
    let refusal: ErrorValue | undefined;
    const isPaid = await withIdempotencyId({ purpose: 'share', asked }, async (idempotencyId) => {
      const payment = { sharingPostId: id, idempotencyId };
      const request = await insist(() => networkClient.post<string>('requests/paySharingRequest', payment));
      if (!isError(request)) return this.follow(request);
      if (!isRefused(request)) return undefined;
      refusal = request;
      return false;
    });
    if (!isSamePerson()) return undefined;
    if (isPaid) this.takeAsPaid();
    await inTime(this.group.reload(), isPaid === undefined ? undefined : PATIENCE_MS);
    // Only the answers may have been lost, or another tab was faster.
    const isDue = !this.group.isUserJoined || this.group.isLoggedUserRenewable;
    if (isPaid || !isDue) return true;
    return refusal ? ToastStore.failure(refusal, 'PostPayment.pay') : isPaid;
  }

  /** However late the group comes anew, nobody is asked to pay again. */
  private takeAsPaid() {
    groupsChanged();
    this.group.userStatus = 'joiner';
    this.group.loggedUser.renewable = false;
  }

  private async follow(id: string): Promise<IsPaid> {
    let isConfirmed = false;
    for (let left = CHECKS; left > 0; ) {
      const { status, clientSecret, errorCode } = await this.getPaymentInfo(id);
      if (status === 'SUCCESS') return true;
      if (status === 'ERROR' || status === 'FAILED') return StripeStore.tell(errorCode);
      if (status === 'REQUIRES_ACTION' && clientSecret && !isConfirmed) {
        const isAgreed = await this.handlePayment3DSecure(clientSecret, id);
        if (!isAgreed) return isAgreed;
        isConfirmed = true;
        continue;
      }
      // A check without an answer has taken its time already.
      left -= status ? 1 : 3;
      await sleep(1000);
    }
    return isConfirmed || undefined;
  }

  /** An empty record when there was no answer. */
  async getPaymentInfo(id: string): Promise<PayRequest> {
    const request = await networkClient.get<PayRequest>(address`requests/checkPaySharingRequests/${id}`);
    return isError(request) ? {} : request;
  }

  /** Has the bank ask its customer, and tells the service that the customer agrees. */
  async handlePayment3DSecure(clientSecret: string, id: string): Promise<IsPaid> {
    const isSamePerson = latestOnly().start();
    const consent = await StripeStore.handleAction(clientSecret);
    // People take their time. With the next log-in the payment goes on from here.
    if (!isSamePerson()) return undefined;
    // Without a reason the provider wasn't reached.
    if (isError(consent)) return consent.code ? false : undefined;
    const json = { 'Content-Type': 'application/json' };
    const reply = await insist(() => networkClient.post('requests/confirmPayment', id, undefined, json));
    if (!isError(reply)) return true;
    if (!isRefused(reply)) return undefined;
    // The service refuses to hear again what it knows already.
    const { status } = await this.getPaymentInfo(id);
    return status === 'SUCCESS' || ToastStore.failure(reply, 'PostPayment.pay');
  }

  /** Null when there was no answer. */
  async getLastPaySharingRequest(): Promise<PayRequest | null> {
    const path = withQuery('requests/getLastPaySharingRequests', { sharingPostId: this.group.id });
    const request = await networkClient.get<PayRequest>(path);
    return isError(request) ? null : request;
  }

  /** Finds out whether the share of somebody who was let in is being paid already. */
  async getPayRequestStatus(): Promise<void> {
    const { userStatus } = this.group;
    if (userStatus !== 'inside' && userStatus !== 'request_submitted') return;
    const last = await this.getLastPaySharingRequest();
    if (!last || this.group.userStatus !== userStatus) return;
    if (last.status === 'SUBMITTED') this.group.set('userStatus', 'request_submitted');
    else if (userStatus === 'request_submitted') await this.group.reload();
  }
}
