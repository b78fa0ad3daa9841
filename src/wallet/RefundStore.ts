import { runInAction } from 'mobx';
import { withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { withTimeout } from '@/lib/withTimeout';
import { type ErrorValue, isError } from '@/services/AppError';
import { financialClient, notificationClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { invalidateMoney } from '@/services/invalidateMoney';
import { WalletStore } from '@/stores/money/WalletStore';
import { ToastStore } from '@/stores/ToastStore';

type Id = number | string;

/** How far a joiner is in alerting the owner, before a share can be asked back. */
export type JoinerStep = 'SEND_ULTIMATUM' | 'WRITE_MESSAGE' | 'WAITING_ADMIN';

/** Asks for a paid share back, or takes that back. */
export const RefundStore = createStore(
  class RefundStore extends BaseStore {
    /** Why, in the user's words, by the payment that is wanted back. */
    message!: Record<Id, string>;
    /** What a group's owner is told before, by the group. */
    alert!: Record<Id, string>;

    override factory() {
      this.message = {};
      this.alert = {};
    }

    async askRefund(_postId: Id, walletActivityId: number): Promise<boolean> {
      const request = { message: this.message[walletActivityId], walletActivityId };
      const isAsked = await this.changeRefund('askRefund', request, 'REFUND_PENDING', 'RefundModal.ask');
      // A refusal tells that the list is old.
      invalidateMoney();
      if (!isAsked) return false;
      runInAction(() => {
        delete this.message[walletActivityId];
      });
      return ToastStore.success('RefundModal.ask');
    }

    async cancelRefund(walletActivityId: number): Promise<boolean> {
      const request = { walletActivityId };
      const isCancelled = await this.changeRefund(
        'cancelRefund',
        request,
        'NONE',
        'RefundStore.cancelRefund',
      );
      // The press lasts until the list doesn't offer it any more.
      await withTimeout(WalletStore.history.renew());
      return isCancelled && ToastStore.success('RefundStore.cancelRefund');
    }

    private changeRefund(
      path: string,
      request: { walletActivityId: number },
      wanted: 'REFUND_PENDING' | 'NONE',
      name: string,
    ): Promise<boolean> {
      let status: Awaited<ReturnType<typeof WalletStore.findRefundStatus>>;
      return this.change(
        financialClient.post(path, request),
        name,
        async () => {
          status = await WalletStore.findRefundStatus(request.walletActivityId);
          return status && status === wanted;
        },
        // Trying again would lead nowhere.
        () =>
          ['REFUNDED', 'REFUND_DECLINED'].includes(status ?? '') && ToastStore.info('RefundStore.answered'),
      );
    }

    /** Without an answer a refund can be asked for: the service decides. */
    async getStep(sharingPostId: Id): Promise<JoinerStep | 'ASK_REFUND'> {
      const step = await withTimeout(this.fetchStep(sharingPostId));
      return isError(step) || !step ? 'ASK_REFUND' : step;
    }

    /**
     * Alerts the owner of a group, who then has some hours to help. Gives where the joiner is then, or nothing if the alert
     * wasn't sent. Whoever is out of the group by now has nobody to alert.
     */
    async sendUltimatum(sharingPostId: Id): Promise<'WAITING_ADMIN' | 'ASK_REFUND' | undefined> {
      const alert = { sharingPostId, messageText: this.alert[sharingPostId] };
      let isNeedless = false;
      const isOver = await this.change(
        notificationClient.post('/sendRefundUltimatum', alert),
        'Refund.sendUltimatum',
        async () => {
          const step = await this.fetchStep(sharingPostId);
          isNeedless = step === 'ASK_REFUND';
          return isError(step) ? undefined : isNeedless || step === 'WAITING_ADMIN';
        },
      );
      if (!isOver) return undefined;
      runInAction(() => {
        delete this.alert[sharingPostId];
      });
      return isNeedless ? 'ASK_REFUND' : 'WAITING_ADMIN';
    }

    private fetchStep(sharingPostId: Id): Promise<JoinerStep | 'ASK_REFUND' | '' | ErrorValue> {
      return notificationClient.get(withQuery('/getRefundUltimatumStep', { sharingPostId }));
    }

    /** Whether a change is made. Without an answer, or refused because another tab was faster, `isMade` asks what holds. */
    private async change(
      answer: Promise<unknown>,
      name: string,
      isMade: Parameters<typeof confirmChange>[1],
      explain: () => boolean = () => false,
    ): Promise<boolean> {
      const isDone = await this.trackChange(
        confirmChange(answer, isMade),
        () => {},
        (failure) => void (explain() || ToastStore.failure(failure, name)),
      );
      return isDone === true;
    }
  },
);
