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
      const request = notificationClient.get<NotificationUserInfo | null>('/getNotificationUserInfo');
      await this.trackRequest(
        'conversation',
        request,
        (info) => {
          this.restoreIdFreshdesk = info?.freshdeskId ?? null;
        },
        () => ToastStore.error('Faqs.sendQuestion1'),
      );
      return request;
    }

    async saveFreshdeskId(freshdeskId: string): Promise<void> {
      await this.trackChange(notificationClient.post('/setFreshdeskId', { freshdeskId }), () => {
        this.restoreIdFreshdesk = freshdeskId;
      });
    }

    getSupportChatConfig(): Promise<boolean | undefined> {
      const request = notificationClient.get<boolean>('isSupportChatAvailable');
      return this.trackRequest('supportChat', request, (isAvailable) => {
        this.supportChatEnabled = Boolean(isAvailable);
      });
    }

    isFreshdeskEnabled(): boolean {
      return this.supportChatEnabled;
    }
  },
);
