import { BaseStore, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { financialClient, notificationClient } from '@/services/clients';
import { ToastStore } from '@/stores/ToastStore';
import { WalletStore } from './WalletStore';

/** Asks for a paid share back, or takes that back. */
export const RefundStore = createStore(
  class RefundStore extends BaseStore {
    /** Why, in the user's words. */
    message!: string;
    /** What the group's owner is told before. */
    alert!: string;

    override factory() {
      this.message = '';
      this.alert = '';
    }

    async askRefund(_postId: number | string, walletActivityId: number): Promise<boolean> {
      const request = { message: this.message, walletActivityId };
      const isSent = await this.takeOver(
        financialClient.post('askRefund', request),
        () => {
          this.message = '';
          void WalletStore.history.getFirstPage();
          ToastStore.success('RefundModal.ask');
        },
        () => ToastStore.error('RefundModal.ask'),
      );
      return isSent === true;
    }

    /** Alerts the owner of a group, who then has some hours to help. */
    async sendUltimatum(sharingPostId: number | string): Promise<boolean> {
      const alert = { sharingPostId, messageText: this.alert };
      const isSent = await this.takeOver(
        notificationClient.post('/sendRefundUltimatum', alert),
        () => {
          this.alert = '';
        },
        () => ToastStore.error('Refund.sendUltimatum'),
      );
      return isSent === true;
    }

    async cancelRefund(walletActivityId: number): Promise<boolean> {
      const reply = await financialClient.post('cancelRefund', { walletActivityId });
      if (isError(reply)) return ToastStore.error('RefundStore.cancelRefund');
      void WalletStore.history.getFirstPage();
      ToastStore.success('RefundStore.cancelRefund');
      return true;
    }
  },
);
