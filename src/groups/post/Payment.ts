import { StripeStore } from '@/card/StripeStore';
import { address, withQuery } from '@/lib/address';
import { inTime } from '@/lib/inTime';
import { keepAsking } from '@/lib/keepAsking';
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

/** How a payment went: it was made, or this says why not. Undefined while nobody knows. */
type Outcome = true | (() => unknown) | undefined;

const CHECKS = 10;

/** Who knows how it went isn't kept waiting for the group as it is now. */
const PATIENCE_MS = 4000;

const isRefused = (reply: unknown): reply is ErrorValue => isError(reply) && failureKind(reply) === 'refused';

const refusalOf = (reply: ErrorValue) => () => ToastStore.failure(reply, 'PostPayment.pay');

/** For a change that the service knows by an id: it is sent again when the connection breaks, though not after a long wait. */
async function insist<Answer>(send: () => Promise<Answer | ErrorValue>): Promise<Answer | ErrorValue> {
  const reply = await send();
  const isLost = isError(reply) && failureKind(reply) === 'unanswered' && reply.code !== 'ECONNABORTED';
  return isLost ? send() : reply;
}

/** How a share is paid. Whatever gets lost on the way, it is charged once. */
export class Payment extends GroupPart {
  /** A payment of the share is being processed, begun here or on another device. No other may start. */
  isBeingPaid = false;

  /**
   * Pays with the saved card; `card` tells it from others. The user is told when it wasn't paid: false when it was refused,
   * so that the next call is a new payment, undefined while the outcome is open. Then the next call goes on with this
   * payment, also in another tab or after a reload, unless another card is to pay.
   */
  async pay(card: string): Promise<boolean | undefined> {
    const isSamePerson = latestOnly().start();
    const { id, loggedUser } = this.group;
    // Each period is a payment of its own.
    const asked = { group: String(id), until: loggedUser.expiredAt ?? null, card };
    const outcome = await withIdempotencyId({ purpose: 'share', asked }, (idempotencyId) =>
      this.start(idempotencyId),
    );
    if (!isSamePerson()) return undefined;
    if (outcome === true) this.takeAsPaid();
    await inTime(this.group.reload(), outcome && PATIENCE_MS);
    // Only the answers may have been lost, or another device was faster.
    if (outcome === true || !this.isDue) return true;
    if (outcome) {
      if (!this.group.tellIfShut()) await outcome();
      return false;
    }
    await this.getPayRequestStatus();
    if (!this.isDue) return true;
    // One that is being processed has a page of its own.
    if (!this.isBeingPaid) ToastStore.error('PostPayment.unanswered');
    return undefined;
  }

  private get isDue(): boolean {
    return !this.group.isUserJoined || this.group.isLoggedUserRenewable;
  }

  /** However late the group comes anew, nobody is asked to pay again. */
  private takeAsPaid() {
    groupsChanged();
    this.isBeingPaid = false;
    this.group.userStatus = 'joiner';
    // Until when it is paid comes with the group.
    Object.assign(this.group.loggedUser, { renewable: false, expired: false, expiredAt: undefined });
  }

  private async start(idempotencyId: string): Promise<Outcome> {
    const last = await this.getLastPaySharingRequest();
    if (!last) return undefined;
    if (last.status === 'SUBMITTED')
      return this.follow(async () => (await this.getLastPaySharingRequest()) ?? {});
    // That may be the payment of the period before, or one that another device has just made.
    if (last.status === 'SUCCESS' && (await this.group.load()) && !this.isDue) return true;

    const payment = { sharingPostId: this.group.id, idempotencyId };
    const id = await insist(() => networkClient.post<string>('requests/paySharingRequest', payment));
    if (isError(id)) return isRefused(id) ? refusalOf(id) : undefined;
    return this.follow(
      () => this.getPaymentInfo(id),
      (clientSecret) => this.handlePayment3DSecure(clientSecret, id),
    );
  }

  /** Waits until a payment is through. Only who has begun it can `confirm` it. */
  private async follow(
    check: () => Promise<PayRequest>,
    confirm?: (clientSecret: string) => Promise<Outcome>,
  ): Promise<Outcome> {
    let isConfirmed = false;
    for (let left = CHECKS; left > 0; ) {
      const { status, clientSecret, errorCode } = await check();
      if (status === 'SUCCESS') return true;
      if (status === 'ERROR' || status === 'FAILED') return () => StripeStore.tell(errorCode);
      if (status === 'REQUIRES_ACTION' && clientSecret && !isConfirmed) {
        const consent = await confirm?.(clientSecret);
        if (consent !== true) return consent;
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
  async handlePayment3DSecure(clientSecret: string, id: string): Promise<Outcome> {
    const isSamePerson = latestOnly().start();
    const consent = await StripeStore.handleAction(clientSecret);
    // People take their time. With the next log-in the payment goes on from here.
    if (!isSamePerson()) return undefined;
    // The provider has said why. Without a reason it wasn't reached.
    if (isError(consent)) return consent.code ? () => undefined : undefined;
    const json = { 'Content-Type': 'application/json' };
    const reply = await insist(() => networkClient.post('requests/confirmPayment', id, undefined, json));
    if (!isError(reply)) return true;
    if (!isRefused(reply)) return undefined;
    // The service refuses to hear again what it knows already.
    const { status } = await this.getPaymentInfo(id);
    return status === 'SUCCESS' || refusalOf(reply);
  }

  /** Null when there was no answer. */
  async getLastPaySharingRequest(): Promise<PayRequest | null> {
    const path = withQuery('requests/getLastPaySharingRequests', { sharingPostId: this.group.id });
    const request = await networkClient.get<PayRequest>(path);
    return isError(request) ? null : request;
  }

  /** Finds out whether the share is being paid already, and how that has ended. */
  async getPayRequestStatus(): Promise<void> {
    const { group } = this;
    const canBe = group.isLoggedUserRenewable || ['inside', 'request_submitted'].includes(group.userStatus);
    const last = canBe && (await this.getLastPaySharingRequest());
    if (last === false) this.isBeingPaid = false;
    if (!last) return;
    const wasBeingPaid = this.isBeingPaid;
    this.isBeingPaid = last.status === 'SUBMITTED';
    if (this.isBeingPaid && group.isUserAccepted) group.userStatus = 'request_submitted';
    if (!wasBeingPaid || this.isBeingPaid) return;
    if (last.status === 'SUCCESS') this.takeAsPaid();
    await group.reload();
  }

  /** For a page that shows a payment as on its way: it sees by itself how that ends. Gives the way to stop. */
  watchPayment(): () => void {
    return keepAsking(async () => {
      await this.getPayRequestStatus();
      return !this.isBeingPaid;
    });
  }
}
