import { address, withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { type ErrorValue, isError } from '@/services/AppError';
import { notificationClient } from '@/services/clients';
import { Pager } from '@/services/Pager';
import type { NotificationsSummary } from '@/services/records';
import { answerRequest, type RequestAction } from './answerRequest';
import { type NotificationItem, NotificationType } from './NotificationItem';
import { ToastStore } from './ToastStore';
import { UserStore } from './UserStore';

type Id = number | string;
type Items = Record<string, NotificationItem> | NotificationItem[];

/** The requests that the owner of a group has to answer. */
const fromJoiners: string[] = [
  NotificationType.JOIN_REQUEST,
  NotificationType.JOIN_AND_CONTACT_REQUEST,
  NotificationType.FAST_REQUEST,
];

/** What happened, what waits for an answer, and the one way to answer it. */
export const NotificationStore = createStore(
  class NotificationStore extends BaseStore {
    notifications!: Pager<NotificationItem>;
    requests!: Pager<NotificationItem>;
    summary!: NotificationsSummary;
    /** Requests whose answer is on its way. Their buttons are off, wherever they show. */
    answering!: Id[];

    override factory() {
      this.notifications = createInstance(Pager<NotificationItem>, () => this.getNotifications());
      this.requests = createInstance(Pager<NotificationItem>, () => this.getRequests());
      this.summary = { notRead: 0 };
      this.answering = [];
    }

    async get(): Promise<void> {
      await this.notifications.getFirstPage();
      await this.requests.getFirstPage();
    }

    getNotifications(): Promise<Items | ErrorValue> {
      return notificationClient.get(withQuery('findNotifications', { page: this.notifications.current }));
    }

    getRequests(): Promise<Items | ErrorValue> {
      return notificationClient.get(withQuery('findNotificationRequests', { page: this.requests.current }));
    }

    /** Undefined when there was no answer. */
    async isAdminOnline(adminId: Id): Promise<boolean | undefined> {
      const isOnline = await notificationClient.get<boolean>(
        withQuery('chatInfo/isAdminOnline', { adminId }),
      );
      return isError(isOnline) ? undefined : isOnline;
    }

    getNotificationsSummary(): Promise<boolean | undefined> {
      return this.ask(
        'summary',
        notificationClient.get<NotificationsSummary>('notificationsSummary'),
        (summary) => {
          this.summary = summary;
        },
      );
    }

    async markAsRead(id: Id): Promise<boolean> {
      return this.reloadAfter(notificationClient.post(address`/readNotification/${id}`, {}));
    }

    async readAllNotification(): Promise<boolean> {
      return this.reloadAfter(notificationClient.post('/readUserNotifications', {}));
    }

    private async reloadAfter(change: Promise<unknown>): Promise<boolean> {
      if (isError(await change)) return false;
      await this.resetNotiticationPage();
      return true;
    }

    async resetNotiticationPage(): Promise<void> {
      await Promise.all([
        this.notifications.getFirstPage(),
        this.requests.getFirstPage(),
        this.getNotificationsSummary(),
      ]);
    }

    /**
     * Answers a request, from wherever it is answered: the feed, a link, a group's page or a push message. What such a
     * source hands over is outside input, and the account may be kept from taking new members.
     */
    async setRequest(
      notificationId: Id | null,
      type: string,
      action: RequestAction,
      sharingRequestId?: Id,
      _sharingInviteId?: Id,
      userId?: Id,
    ): Promise<boolean> {
      const key = notificationId ?? sharingRequestId ?? '';
      if (!['accept', 'decline'].includes(action) || this.answering.includes(key)) return false;
      if (!Object.values<string>(NotificationType).includes(type)) return false;
      if (action === 'accept' && !UserStore.canHaveNewJoiner) {
        ToastStore.error('RiskManagementErrors.acceptRequest');
        return false;
      }
      this.answering.push(key);
      const answer = answerRequest({ notificationId, type, action, sharingRequestId, userId });
      const isAnswered = await this.takeOver(
        Promise.resolve(answer),
        () => {},
        () => {
          ToastStore.error(`Request.${action}`);
        },
      );
      if (isAnswered) await this.resetNotiticationPage();
      this.settled(key);
      return isAnswered === true;
    }

    private settled(key: Id) {
      this.answering = this.answering.filter((one) => one !== key);
    }

    /** The join requests that wait, by group. */
    get requestsByPost(): Map<Id, NotificationItem[]> {
      const waiting = this.requests.data.filter(({ type }) => fromJoiners.includes(type));
      const groups = new Map<Id, NotificationItem[]>();
      for (const item of waiting) {
        const id = item.data.sharingPostId ?? '';
        groups.set(id, [...(groups.get(id) ?? []), item]);
      }
      return groups;
    }
  },
);
