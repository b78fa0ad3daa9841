import { reaction, when } from 'mobx';
import { StripeStore } from '@/card/StripeStore';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { address } from '@/lib/address';
import { latestOnly } from '@/lib/latestOnly';
import type { MoneyLike } from '@/lib/Money';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { withTimeout } from '@/lib/withTimeout';
import { isError, toResult } from '@/services/AppError';
import type { TransactionState } from '@/services/pendingTransactions/PendingTransaction';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { GroupPart } from './GroupPart';
import { getLastPaySharingRequest, type SharePayment, shareTransaction } from './shareTransaction';

/** What the button says. */
interface Agreed {
  total: MoneyLike;
  /** Tells the card that pays from others. */
  card: string;
  /** Whether whoever has pressed it is still there: see `trackPresence`. */
  isWanted: () => boolean;
  /** Asks whether that still holds, and says it if not. Raises when nobody knows. */
  isStillSo?: () => Promise<boolean>;
}

/** A page that waits for a payment shows after that that it is on its way. */
const PATIENCE_MS = 10_000;

/** How the user's share of the group is being paid, here and elsewhere. */
export class Payment extends GroupPart {
  /** A payment of the share is on its way, begun here, in another tab or on another device. No other may start. */
  isBeingPaid = false;

  /**
   * Pays the share, or goes on with the payment that is on its way. The user is told how it ends, also when the page has
   * stopped waiting: then, and where nothing was begun, the answer is undefined. False is a refusal.
   */
  async pay(agreed: Agreed): Promise<boolean | undefined> {
    const isSamePerson = latestOnly().start();
    const [failure, standing] = await toResult(this.begin(agreed));
    if (!isSamePerson()) return undefined;
    if (failure) {
      if (!agreed.isWanted()) return undefined;
      // A payment that seemed not to have arrived may be there by now.
      const isOpen = PendingTransactions.all.some(({ matter }) => matter === this.period);
      ToastStore.failure(failure, isOpen ? 'PostPayment.unanswered' : 'PostPayment.unchecked');
      return undefined;
    }
    if (standing !== 'waits' && standing?.isDone) {
      this.takeAsPaid();
      void this.group.reload();
      return true;
    }
    await this.group.reload();
    // Another tab or another device was faster, or only the answers were lost.
    if (!this.isDue) return true;
    if (standing === 'waits') ToastStore.error('PostPayment.unanswered');
    return standing && standing !== 'waits' ? false : undefined;
  }

  private async begin({ total, card, isWanted, isStillSo }: Agreed): Promise<TransactionState> {
    const last = await getLastPaySharingRequest(this.group.id);
    if (isError(last)) throw last;
    const movement = this.movementOf(total, last.status);
    // That may be the payment of the period before, or one that another device has just made.
    const isPaid = last.status === 'SUCCESS' && (await this.group.load()) && !this.isDue;
    const paying =
      isPaid || last.status === 'SUBMITTED'
        ? PendingTransactions.adopt(shareTransaction, movement)
        : PendingTransactions.start(shareTransaction, { ...movement, means: card }, isWanted, isStillSo);
    const begun = when(() => this.isOnItsWay);
    await Promise.race([paying, begun]).finally(begun.cancel);
    let standing: TransactionState;
    // A bank's question takes as long as people do.
    do standing = await withTimeout(paying, PATIENCE_MS);
    while (!standing && StripeStore.isAsking && this.isOnItsWay);
    if (!standing) void paying.then((late) => late === 'waits' && this.offerAgain()).catch(console.warn);
    return standing;
  }

  /** The page that has shown it as on its way has its button again. */
  private offerAgain() {
    if (NavigationStore.route === address`/post/${this.group.id}/payment`)
      ToastStore.error('PostPayment.unanswered');
  }

  private get isDue(): boolean {
    return !this.group.isUserJoined || this.group.isLoggedUserRenewable;
  }

  private movementOf(amount: MoneyLike, before: SharePayment['before']) {
    const { id, post, adminDetails, isLoggedUserRenewable } = this.group;
    const details: SharePayment = {
      group: id,
      title: post.title ?? '',
      admin: fullNameOf(adminDetails),
      isRenewal: isLoggedUserRenewable,
      before,
    };
    return { matter: this.period, amount: { ...amount }, details };
  }

  /** Each period of a group is a payment of its own. */
  private get period(): string {
    return JSON.stringify([String(this.group.id), this.group.loggedUser.expiredAt ?? null]);
  }

  private get isOnItsWay(): boolean {
    return PendingTransactions.find('share', this.period) !== undefined;
  }

  /** Nobody knows yet whether it has arrived. */
  private get isUncertain(): boolean {
    return PendingTransactions.all.some(
      ({ kind, matter, stage }) => kind === 'share' && matter === this.period && stage === 'waiting',
    );
  }

  /** The group may show that it is paid before anybody has said so. */
  get isPaymentUntold(): boolean {
    return PendingTransactions.inProgress('share').some(
      ({ details }) => String((details as SharePayment).group) === String(this.group.id),
    );
  }

  /** However late the group comes anew, nobody is asked to pay again. */
  private takeAsPaid() {
    this.isBeingPaid = false;
    this.group.userStatus = 'joiner';
    // Until when it is paid comes with the group.
    Object.assign(this.group.loggedUser, { renewable: false, expired: false, expiredAt: undefined });
  }

  /** Finds out whether the share is being paid already, and how that has ended. */
  async getPayRequestStatus(): Promise<boolean> {
    const { group, isOnItsWay } = this;
    const canBe = group.isLoggedUserRenewable || ['inside', 'request_submitted'].includes(group.userStatus);
    const last = canBe ? await getLastPaySharingRequest(group.id) : {};
    if (isError(last)) return false;
    const isSubmitted = last.status === 'SUBMITTED';
    // It has ended since.
    if (isSubmitted && isOnItsWay && !this.isOnItsWay) return this.getPayRequestStatus();
    const { priceWithFee } = group.post;
    if (isSubmitted && priceWithFee)
      void PendingTransactions.adopt(shareTransaction, this.movementOf(priceWithFee, last.status));
    if (this.takeStatus(last.status) && canBe) await group.reload();
    return true;
  }

  /** Gives whether a payment is over that was on its way until now. */
  private takeStatus(status: SharePayment['before']): boolean {
    const wasBeingPaid = this.isBeingPaid;
    this.isBeingPaid = status === 'SUBMITTED' || this.isOnItsWay;
    if (this.isBeingPaid && this.group.isUserAccepted) this.group.userStatus = 'request_submitted';
    const isOver = wasBeingPaid && !this.isBeingPaid;
    if (isOver && status === 'SUCCESS') this.takeAsPaid();
    return isOver;
  }

  /** Goes with what all tabs know of the payment, until the group shows how it has ended. Gives the way to stop. */
  watchPayment(): () => void {
    return reaction(
      () => (this.isOnItsWay ? 'on its way' : this.isUncertain && 'uncertain'),
      (state, before) => {
        if (state === 'on its way') this.isBeingPaid = true;
        else if (before === 'uncertain') void this.group.reload();
        else if (this.isBeingPaid)
          retryUntilAnswered(async () => {
            await this.getPayRequestStatus();
            return !this.isBeingPaid || this.isOnItsWay;
          });
      },
      { fireImmediately: true },
    );
  }
}
