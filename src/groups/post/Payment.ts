import { reaction, when } from 'mobx';
import { StripeStore } from '@/card/StripeStore';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { latestOnly } from '@/lib/latestOnly';
import type { MoneyLike } from '@/lib/Money';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { urlPath } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { isError, toResult } from '@/services/AppError';
import type { TransactionState } from '@/services/pendingTransactions/PendingTransaction';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { GroupPart } from './GroupPart';
import { getLastPaySharingRequest, type SharePayment, shareTransaction } from './shareTransaction';

/** The terms on the button that the user has pressed. */
interface PaymentTerms {
  total: MoneyLike;
  /** Identifies the card that pays. */
  card: string;
  /** False once the user has left the page: see `trackPresence`. */
  isPresent: () => boolean;
  /**
   * Checks that the terms are still up to date. Otherwise shows the new ones and returns false. Rejects if
   * the price can't be checked.
   */
  areTermsCurrent?: () => Promise<boolean>;
}

/** After this time, the page stops waiting and shows the payment as pending. */
const PENDING_AFTER_MS = 10_000;

export class Payment extends GroupPart {
  /** A payment is in progress, started here, in another tab or on another device. No other one can start. */
  isBeingPaid = false;

  /**
   * Pays the share, or continues a pending payment. Resolves to true once the share is paid, to false if the
   * payment was refused, and to undefined if nothing was started or the result isn't known yet. The user is
   * notified of a later result.
   */
  async pay(terms: PaymentTerms): Promise<boolean | undefined> {
    const isSamePerson = latestOnly().start();
    const [failure, state] = await toResult(this.startPayment(terms));
    if (!isSamePerson()) return undefined;
    if (failure) {
      if (!terms.isPresent()) return undefined;
      // An earlier payment may have reached the service, although it got no response.
      const isOpen = PendingTransactions.all.some(({ matter }) => matter === this.period);
      ToastStore.failure(failure, isOpen ? 'PostPayment.unanswered' : 'PostPayment.unchecked');
      return undefined;
    }
    if (state !== 'waits' && state?.isDone) {
      this.markAsPaid();
      void this.group.reload();
      return true;
    }
    // After a refusal, the status of the last payment may be that of the former period.
    if (state && state !== 'waits') this.isBeingPaid = false;
    await this.group.reload();
    // The share was paid in another tab or on another device, or only the responses were lost.
    if (!this.isDue) return true;
    if (state === 'waits') ToastStore.error('PostPayment.unanswered');
    return state && state !== 'waits' ? false : undefined;
  }

  private async startPayment({
    total,
    card,
    isPresent,
    areTermsCurrent,
  }: PaymentTerms): Promise<TransactionState> {
    const lastPayment = await getLastPaySharingRequest(this.group.id);
    if (isError(lastPayment)) throw lastPayment;
    const transaction = this.toTransaction(total, lastPayment.status);
    // The last payment may be that of the previous period, or a new one from another device.
    const isPaid = lastPayment.status === 'SUCCESS' && (await this.group.load()) && !this.isDue;
    const payment =
      isPaid || lastPayment.status === 'SUBMITTED'
        ? PendingTransactions.adopt(shareTransaction, transaction)
        : PendingTransactions.start(
            shareTransaction,
            { ...transaction, means: card },
            isPresent,
            areTermsCurrent,
          );
    const whenStarted = when(() => this.isPaymentInProgress);
    await Promise.race([payment, whenStarted]).finally(whenStarted.cancel);
    let state: TransactionState;
    // While the bank's confirmation dialog is open, there is no timeout.
    do state = await withTimeout(payment, PENDING_AFTER_MS);
    while (!state && StripeStore.isAuthenticating && this.isPaymentInProgress);
    if (!state)
      void payment.then((lateState) => lateState === 'waits' && this.notifyUnanswered()).catch(console.warn);
    return state;
  }

  /** Explains why the payment page shows its button again after a pending payment. */
  private notifyUnanswered() {
    if (NavigationStore.route === urlPath`/post/${this.group.id}/payment`)
      ToastStore.error('PostPayment.unanswered');
  }

  private get isDue(): boolean {
    return !this.group.isUserJoined || this.group.isLoggedUserRenewable;
  }

  private toTransaction(amount: MoneyLike, previousStatus: SharePayment['before']) {
    const { id, post, adminDetails, isLoggedUserRenewable } = this.group;
    const details: SharePayment = {
      group: id,
      title: post.title ?? '',
      admin: fullNameOf(adminDetails),
      isRenewal: isLoggedUserRenewable,
      before: previousStatus,
    };
    return { matter: this.period, amount: { ...amount }, details };
  }

  /** Identifies the payment: there is one for each period of a group. */
  private get period(): string {
    return JSON.stringify([String(this.group.id), this.group.loggedUser.expiredAt ?? null]);
  }

  private get isPaymentInProgress(): boolean {
    return PendingTransactions.find('share', this.period) !== undefined;
  }

  /** It is unknown whether the service has received the payment. */
  private get isUncertain(): boolean {
    return PendingTransactions.all.some(
      ({ kind, matter, stage }) => kind === 'share' && matter === this.period && stage === 'waiting',
    );
  }

  /** Whether the user hasn't been notified of a payment yet. The group may already show the share as paid. */
  get hasUnreportedPayment(): boolean {
    return PendingTransactions.inProgress('share').some(
      ({ details }) => String((details as SharePayment).group) === String(this.group.id),
    );
  }

  /** Shows the share as paid until the group is reloaded, so that the user isn't asked to pay again. */
  private markAsPaid() {
    this.isBeingPaid = false;
    this.group.userStatus = 'joiner';
    // The new end of the paid period comes with the reload.
    Object.assign(this.group.loggedUser, { renewable: false, expired: false, expiredAt: undefined });
  }

  /** Checks whether a payment is in progress or has ended. Returns false if the request fails. */
  async getPayRequestStatus(): Promise<boolean> {
    const { group, isPaymentInProgress } = this;
    const canHavePayment =
      group.isLoggedUserRenewable || ['inside', 'confirm', 'request_submitted'].includes(group.userStatus);
    const lastPayment = canHavePayment ? await getLastPaySharingRequest(group.id) : {};
    if (isError(lastPayment)) return false;
    const isSubmitted = lastPayment.status === 'SUBMITTED';
    // If the payment has ended during the request, the response is outdated.
    if (isSubmitted && isPaymentInProgress && !this.isPaymentInProgress) return this.getPayRequestStatus();
    const { priceWithFee } = group.post;
    if (isSubmitted && priceWithFee)
      void PendingTransactions.adopt(shareTransaction, this.toTransaction(priceWithFee, lastPayment.status));
    if (this.takeStatus(lastPayment.status) && canHavePayment) await group.reload();
    return true;
  }

  /** Returns true if a payment was in progress until now. */
  private takeStatus(status: SharePayment['before']): boolean {
    const wasBeingPaid = this.isBeingPaid;
    this.isBeingPaid = status === 'SUBMITTED' || this.isPaymentInProgress;
    if (this.isBeingPaid && this.group.isUserAccepted) this.group.userStatus = 'request_submitted';
    const isOver = wasBeingPaid && !this.isBeingPaid;
    // If the payment may never have arrived, an unchanged status may be that of the former period.
    const isUnchanged = PendingTransactions.all.some(
      ({ matter, details }) => matter === this.period && (details as SharePayment).before === status,
    );
    if (isOver && status === 'SUCCESS' && !isUnchanged) this.markAsPaid();
    return isOver;
  }

  /** Updates the group when a payment starts or ends in any tab. Returns a function to stop. */
  watchPayment(): () => void {
    return reaction(
      () => (this.isPaymentInProgress ? 'on its way' : this.isUncertain && 'uncertain'),
      (state, previousState) => {
        if (state === 'on its way') this.isBeingPaid = true;
        else if (previousState === 'uncertain') void this.group.reload();
        else if (this.isBeingPaid)
          retryUntilAnswered(async () => {
            await this.getPayRequestStatus();
            return !this.isBeingPaid || this.isPaymentInProgress;
          });
      },
      { fireImmediately: true },
    );
  }
}
