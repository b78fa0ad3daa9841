import { address, withQuery } from '@/lib/address';
import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { parseId } from '@/lib/parseId';
import { withTimeout } from '@/lib/withTimeout';
import { type ErrorValue, failureKind, isError } from '@/services/AppError';
import { notificationClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { invalidateOwnGroup } from '@/services/groups/groupLists';
import { sendAgain } from '@/services/idempotency';
import { Pager } from '@/services/Pager';
import type { NotificationsSummary } from '@/services/records';
import { invalidateContacts } from '@/services/relations';
import { cacheForHooks } from '@/services/sharedCache';
import { ToastStore } from '../ToastStore';
import { UserStore } from '../UserStore';
import { answerRequest, type RequestAction } from './answerRequest';
import {
  canBeAnswered,
  isAboutContacts,
  isToJoin,
  type NotificationItem,
  NotificationType,
} from './NotificationItem';
import { hasEndedSo } from './refusedAnswer';

type Id = number | string;
type Items = Record<string, NotificationItem> | NotificationItem[] | null;

/** What says nothing is left out: nobody could answer it, or know what it's about. */
async function getPage(path: string, page: number): Promise<NotificationItem[] | ErrorValue> {
  const items = await notificationClient.get<Items>(withQuery(path, { page }));
  return isError(items) ? items : Object.values(items ?? {}).filter(({ id, data }) => id && data?.text);
}

/** What failed, in words of its own. A group may be full only where it has refused somebody. */
function wordsFor(failure: unknown, action: RequestAction, type: string): string | undefined {
  const leadsIn = isToJoin(type) || type === NotificationType.GROUP_INVITE;
  const isSo = action === 'decline' || (leadsIn && failureKind(failure) === 'refused');
  return isSo ? `Request.${action}` : undefined;
}

/** What happened, what waits for an answer, and the one way to answer it. */
export const NotificationStore = createStore(
  class NotificationStore extends BaseStore {
    notifications!: Pager<NotificationItem>;
    requests!: Pager<NotificationItem>;
    /** Requests whose answer is on its way. */
    private answering!: string[];

    override factory() {
      this.notifications = createInstance(Pager<NotificationItem>, () => this.getNotifications());
      this.requests = createInstance(Pager<NotificationItem>, () => this.getRequests());
      this.answering = [];
    }

    async get(): Promise<void> {
      await this.notifications.getFirstPage();
      await this.requests.getFirstPage();
    }

    /** An owner has to see everybody who waits for the answer, not only the latest. */
    async getAllRequests(): Promise<boolean> {
      const { requests } = this;
      while (!requests.isBlocked && !(await requests.getNextPage()));
      return requests.isBlocked;
    }

    /** The same anew: others may have asked since, or have taken it back. Who waits already stays in sight meanwhile. */
    async renewAllRequests(): Promise<boolean> {
      await this.requests.renew();
      return this.getAllRequests();
    }

    getNotifications(): Promise<NotificationItem[] | ErrorValue> {
      return getPage('findNotifications', this.notifications.current);
    }

    getRequests(): Promise<NotificationItem[] | ErrorValue> {
      return getPage('findNotificationRequests', this.requests.current);
    }

    /** Undefined when there was no answer. */
    async isAdminOnline(adminId: Id): Promise<boolean | undefined> {
      const isOnline = await notificationClient.get<boolean>(
        withQuery('chatInfo/isAdminOnline', { adminId }),
      );
      return isError(isOnline) ? undefined : isOnline;
    }

    getNotificationsSummary(): Promise<boolean | undefined> {
      return this.trackRequest(
        'summary',
        notificationClient.get<NotificationsSummary>('notificationsSummary'),
        (summary) => cacheForHooks('/notificationsSummary', summary, this.getNotificationsSummary),
      );
    }

    async markAsRead(id: Id): Promise<boolean> {
      return this.reloadAfter(() => notificationClient.post(address`/readNotification/${id}`, {}));
    }

    async readAllNotification(): Promise<boolean> {
      return this.reloadAfter(() => notificationClient.post('/readUserNotifications', {}));
    }

    private async reloadAfter(read: () => Promise<unknown>): Promise<boolean> {
      const answer = await sendAgain(read);
      if (isError(answer)) return ToastStore.failure(answer);
      await this.reloadFeed();
      return true;
    }

    async reloadFeed(): Promise<void> {
      await withTimeout(
        Promise.all([this.notifications.renew(), this.requests.renew(), this.getNotificationsSummary()]),
      );
    }

    /**
     * Answers a request, from wherever it is answered: the feed, a group's page or a push message. What such a source hands
     * over is outside input, and the account may be kept from taking new members.
     */
    async setRequest(
      notificationId: Id,
      type: string,
      action: RequestAction,
      sharingRequestId?: Id,
      _sharingInviteId?: Id,
      userId?: Id,
      groupId?: Id,
    ): Promise<boolean> {
      if (!['accept', 'decline'].includes(action) || this.isAnswering(notificationId)) return false;
      if (!canBeAnswered(type)) return false;
      if (action === 'accept' && !UserStore.canHaveNewJoiner)
        return ToastStore.error('RiskManagementErrors.acceptRequest');
      this.answering.push(String(notificationId));
      const answer = answerRequest({ notificationId, type, action, sharingRequestId, userId });
      const isIt = ({ id }: NotificationItem) => String(id) === String(notificationId);
      let isInvalid = false;
      const isAnswered = await this.trackChange(
        confirmChange(Promise.resolve(answer), async (failure) => {
          const isGone = await this.isGone(isIt);
          if (isGone) {
            const asked = { type, action, failure, userId: parseId(userId), groupId };
            if (await hasEndedSo(asked)) return true;
            isInvalid = true;
          }
          return isGone === undefined ? undefined : false;
        }),
        // The list may not load anew.
        () =>
          this.requests.set(
            'data',
            this.requests.data.filter((one) => !isIt(one)),
          ),
        (failure) =>
          void (isInvalid
            ? ToastStore.error('Request.invalid')
            : ToastStore.failure(failure, wordsFor(failure, action, type))),
      );
      // Also a refusal may mean that things have changed.
      if (isAboutContacts(type)) invalidateContacts(parseId(userId));
      if (groupId) invalidateOwnGroup(groupId);
      if (isAnswered) await this.reloadFeed();
      this.settled(notificationId);
      return isAnswered === true;
    }

    /** Whether an answer is on its way. The buttons of the request are off then, wherever they show. */
    isAnswering(id: Id): boolean {
      return this.answering.includes(String(id));
    }

    private settled(id: Id) {
      this.answering = this.answering.filter((one) => one !== String(id));
    }

    /** Whether a request doesn't wait for an answer any more; undefined when nobody says. */
    private async isGone(isIt: (one: NotificationItem) => boolean): Promise<boolean | undefined> {
      await this.reloadFeed();
      await this.getAllRequests();
      return this.requests.isBlocked ? !this.requests.data.some(isIt) : undefined;
    }

    /** The join requests that wait, by group. */
    get requestsByPost(): Map<Id, NotificationItem[]> {
      const waiting = this.requests.data.filter(({ type }) => isToJoin(type));
      const groups = new Map<Id, NotificationItem[]>();
      for (const item of waiting) {
        const id = item.data.sharingPostId ?? '';
        groups.set(id, [...(groups.get(id) ?? []), item]);
      }
      return groups;
    }
  },
);
