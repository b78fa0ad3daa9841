import { BaseStore, createStore } from '@/lib/BaseStore';
import { notificationClient } from '@/services/clients';
import { ToastStore } from '../ToastStore';

interface NotificationUserInfo {
  freshdeskId?: string | null;
}

export const HelpDesk = createStore(
  class HelpDesk extends BaseStore {
    /** Id that restores the user's conversation: null without one, undefined until loaded. */
    restoreIdFreshdesk!: string | null | undefined;
    supportChatEnabled!: boolean;

    override factory() {
      this.restoreIdFreshdesk = undefined;
      this.supportChatEnabled = false;
    }

    async getNotificationUserInfo() {
      const answer = notificationClient.get<NotificationUserInfo | null>('/getNotificationUserInfo');
      await this.trackRequest(
        'conversation',
        answer,
        (info) => {
          this.restoreIdFreshdesk = info?.freshdeskId ?? null;
        },
        () => ToastStore.error('Faqs.sendQuestion1'),
      );
      return answer;
    }

    async saveFreshdeskId(freshdeskId: string): Promise<void> {
      await this.trackChange(notificationClient.post('/setFreshdeskId', { freshdeskId }), () => {
        this.restoreIdFreshdesk = freshdeskId;
      });
    }

    getSupportChatConfig(): Promise<boolean | undefined> {
      const answer = notificationClient.get<boolean>('isSupportChatAvailable');
      return this.trackRequest('supportChat', answer, (isAvailable) => {
        this.supportChatEnabled = Boolean(isAvailable);
      });
    }

    isFreshdeskEnabled(): boolean {
      return this.supportChatEnabled;
    }
  },
);
