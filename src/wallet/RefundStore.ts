import { runInAction } from 'mobx';
import { whileThere } from '@/device/whileThere';
import { withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { type ErrorValue, isError } from '@/services/AppError';
import { financialClient, notificationClient } from '@/services/clients';
import { moneyMoved } from '@/services/moneyMoved';
import { settle } from '@/services/settle';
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
      const isWanted = whileThere();
      const before = await WalletStore.findRefundStatus(walletActivityId);
      if (!isWanted()) return false;
      // Another device was faster. The service holds the reason that was given there.
      if (before === 'REFUND_PENDING') {
        moneyMoved();
        return !ToastStore.info('RefundStore.asked');
      }
      const request = { message: this.message[walletActivityId], walletActivityId };
      const isAsked = await this.change(
        financialClient.post('askRefund', request),
        'RefundModal.ask',
        async () => {
          const status = await WalletStore.findRefundStatus(walletActivityId);
          return before && status && status === 'REFUND_PENDING';
        },
        // The help desk has decided about an earlier request.
        () => before !== undefined && before !== 'NONE' && ToastStore.info('RefundStore.answered'),
      );
      // A refusal tells that the list is old.
      moneyMoved();
      if (!isAsked) return false;
      runInAction(() => {
        delete this.message[walletActivityId];
      });
      return ToastStore.success('RefundModal.ask');
    }

    async cancelRefund(walletActivityId: number): Promise<boolean> {
      let status: Awaited<ReturnType<typeof WalletStore.findRefundStatus>>;
      const isCancelled = await this.change(
        financialClient.post('cancelRefund', { walletActivityId }),
        'RefundStore.cancelRefund',
        async () => {
          status = await WalletStore.findRefundStatus(walletActivityId);
          return status && status === 'NONE';
        },
        // Trying again would lead nowhere.
        () => status !== undefined && status !== 'REFUND_PENDING' && ToastStore.info('RefundStore.answered'),
      );
      // The press lasts until the list doesn't offer it any more.
      await WalletStore.history.renew();
      return isCancelled && ToastStore.success('RefundStore.cancelRefund');
    }

    /** Without an answer a refund can be asked for: the service decides. */
    async getStep(sharingPostId: Id): Promise<JoinerStep | 'ASK_REFUND'> {
      const step = await this.fetchStep(sharingPostId);
      return isError(step) || !step ? 'ASK_REFUND' : step;
    }

    /**
     * Alerts the owner of a group, who then has some hours to help. Gives where the joiner is then, or nothing if the alert
     * wasn't sent.
     */
    async sendUltimatum(sharingPostId: Id): Promise<'WAITING_ADMIN' | 'ASK_REFUND' | undefined> {
      const isWanted = whileThere();
      const before = await this.fetchStep(sharingPostId);
      if (!isWanted()) return undefined;
      // So is the alert.
      if (before === 'WAITING_ADMIN') {
        ToastStore.info('RefundStore.alerted');
        return before;
      }
      // Whoever is out of the group by now has nobody to alert.
      if (before === 'ASK_REFUND') return before;
      const isSent = await this.change(
        notificationClient.post('/sendRefundUltimatum', {
          sharingPostId,
          messageText: this.alert[sharingPostId],
        }),
        'Refund.sendUltimatum',
        async () => {
          const step = await this.fetchStep(sharingPostId);
          return isError(before) || isError(step) ? undefined : step === 'WAITING_ADMIN';
        },
      );
      if (!isSent) return undefined;
      runInAction(() => {
        delete this.alert[sharingPostId];
      });
      return 'WAITING_ADMIN';
    }

    private fetchStep(sharingPostId: Id): Promise<JoinerStep | 'ASK_REFUND' | '' | ErrorValue> {
      return notificationClient.get(withQuery('/getRefundUltimatumStep', { sharingPostId }));
    }

    /** Whether a change is made. Without an answer, or refused because another tab was faster, `isMade` asks what holds. */
    private async change(
      answer: Promise<unknown>,
      name: string,
      isMade: Parameters<typeof settle>[1],
      explain: () => boolean = () => false,
    ): Promise<boolean> {
      const isDone = await this.takeOver(
        settle(answer, isMade),
        () => {},
        (failure) => void (explain() || ToastStore.failure(failure, name)),
      );
      return isDone === true;
    }
  },
);
