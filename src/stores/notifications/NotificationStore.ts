import { BaseStore, createInstance, createStore } from '@/lib/BaseStore';
import { parseId } from '@/lib/parseId';
import { urlPath, withQuery } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { type ErrorValue, failureKind, isError } from '@/services/AppError';
import { notificationClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { invalidateOwnGroup } from '@/services/groups/groupLists';
import { sendWithRetry } from '@/services/idempotency';
import { Pager } from '@/services/Pager';
import type { NotificationsSummary } from '@/services/records';
import { invalidateContacts } from '@/services/relations';
import { cacheForHooks } from '@/services/sharedCache';
import { ToastStore } from '../ToastStore';
import { UserStore } from '../UserStore';
import { answerRequest, type RequestAction } from './answerRequest';
import { hasExpectedResult } from './hasExpectedResult';
import {
  canBeAnswered,
  isAboutContacts,
  isJoinRequest,
  type NotificationItem,
  NotificationType,
} from './NotificationItem';

type Id = number | string;
const idFields = ['userId', 'sharingPostId', 'sharingRequestId', 'sharingInviteId'] as const;

type Items = Record<string, NotificationItem> | NotificationItem[] | null;

/** The service may send the ids as text. */
function withNumericIds({ data, ...item }: NotificationItem): NotificationItem {
  const ids = idFields.filter((name) => data[name]).map((name) => [name, parseId(data[name])]);
  return { ...item, data: { ...data, ...Object.fromEntries(ids) } };
}

/** Drops notifications without a text, which the user couldn't understand. */
async function getPage(path: string, page: number): Promise<NotificationItem[] | ErrorValue> {
  const items = await notificationClient.get<Items>(withQuery(path, { page }));
  if (isError(items)) return items;
  return Object.values(items ?? {})
    .filter(({ id, data }) => id && data?.text)
    .map(withNumericIds);
}

/**
 * Returns the error text of a failed answer, or undefined for the default one. The text for "accept" says
 * that the group may be full, so it only fits if the service has refused a new member.
 */
function errorKeyFor(failure: unknown, action: RequestAction, type: string): string | undefined {
  const isJoining = isJoinRequest(type) || type === NotificationType.GROUP_INVITE;
  const isSpecific = action === 'decline' || (isJoining && failureKind(failure) === 'refused');
  return isSpecific ? `Request.${action}` : undefined;
}

/** Removes an item right away, as reloading a long list takes a while and may fail. */
const removeItem = (list: Pager<NotificationItem>, id: Id) =>
  list.set(
    'data',
    list.data.filter((one) => String(one.id) !== String(id)),
  );

export const NotificationStore = createStore(
  class NotificationStore extends BaseStore {
    notifications!: Pager<NotificationItem>;
    requests!: Pager<NotificationItem>;
    private pendingAnswerIds!: string[];

    override factory() {
      this.notifications = createInstance(Pager<NotificationItem>, () => this.getNotifications());
      this.requests = createInstance(Pager<NotificationItem>, () => this.getRequests());
      this.pendingAnswerIds = [];
    }

    async get(): Promise<void> {
      await this.notifications.getFirstPage();
      await this.requests.getFirstPage();
    }

    /** Loads all pages, as the owner of a group has to see every pending request. */
    async getAllRequests(): Promise<boolean> {
      const { requests } = this;
      while (!requests.isBlocked && !(await requests.getNextPage()));
      return requests.isBlocked;
    }

    /** Reloads all pages. The current requests stay visible meanwhile. */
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
      return this.reloadAfter(
        () => notificationClient.post(urlPath`/readNotification/${id}`, {}),
        () => removeItem(this.notifications, id),
      );
    }

    async readAllNotification(): Promise<boolean> {
      return this.reloadAfter(() => notificationClient.post('/readUserNotifications', {}));
    }

    private async reloadAfter(sendChange: () => Promise<unknown>, onChanged?: () => void): Promise<boolean> {
      const response = await sendWithRetry(sendChange);
      if (isError(response)) return ToastStore.failure(response);
      onChanged?.();
      await this.reloadFeed();
      return true;
    }

    async reloadFeed(): Promise<void> {
      await withTimeout(
        Promise.all([this.notifications.renew(), this.requests.renew(), this.getNotificationsSummary()]),
      );
    }

    /**
     * Accepts or declines a request from the feed, a group's page or a push notification. Validates the
     * arguments, which may come from outside the app, and checks whether the account may accept new members.
     */
    async setRequest(
      notificationId: Id,
      type: string,
      action: RequestAction,
      sharingRequestId?: Id,
      /** Not used. Kept for the order of the arguments. */
      _sharingInviteId?: Id,
      userId?: Id,
      groupId?: Id,
    ): Promise<boolean> {
      if (!['accept', 'decline'].includes(action) || this.isAnswering(notificationId)) return false;
      if (!canBeAnswered(type)) return false;
      if (action === 'accept' && !UserStore.canHaveNewJoiner)
        return ToastStore.error('RiskManagementErrors.acceptRequest');
      this.pendingAnswerIds.push(String(notificationId));
      const request = answerRequest({ notificationId, type, action, sharingRequestId, userId });
      const matches = ({ id }: NotificationItem) => String(id) === String(notificationId);
      let isInvalid = false;
      const isAnswered = await this.trackChange(
        confirmChange(Promise.resolve(request), async (failure) => {
          const isGone = await this.isGone(matches);
          if (isGone) {
            const failedAnswer = { type, action, failure, userId: parseId(userId), groupId };
            if (await hasExpectedResult(failedAnswer)) return true;
            isInvalid = true;
          }
          return isGone === undefined ? undefined : false;
        }),
        () => removeItem(this.requests, notificationId),
        (failure) =>
          void (isInvalid
            ? ToastStore.error('Request.invalid')
            : ToastStore.failure(failure, errorKeyFor(failure, action, type))),
      );
      // Also after a failure, as the request may have been answered on another device.
      if (isAboutContacts(type)) invalidateContacts(parseId(userId));
      if (groupId) invalidateOwnGroup(groupId);
      // Not awaited, as long lists take seconds.
      if (isAnswered) void this.reloadFeed();
      this.endAnswering(notificationId);
      return isAnswered === true;
    }

    isAnswering(id: Id): boolean {
      return this.pendingAnswerIds.includes(String(id));
    }

    private endAnswering(id: Id) {
      this.pendingAnswerIds = this.pendingAnswerIds.filter((one) => one !== String(id));
    }

    /** Whether a request is no longer pending; undefined if the requests can't be loaded. */
    private async isGone(matches: (one: NotificationItem) => boolean): Promise<boolean | undefined> {
      await this.reloadFeed();
      await this.getAllRequests();
      return this.requests.isBlocked ? !this.requests.data.some(matches) : undefined;
    }

    get requestsByPost(): Map<Id, NotificationItem[]> {
      const joinRequests = this.requests.data.filter(({ type }) => isJoinRequest(type));
      const requestsByGroup = new Map<Id, NotificationItem[]>();
      for (const item of joinRequests) {
        const id = item.data.sharingPostId ?? '';
        requestsByGroup.set(id, [...(requestsByGroup.get(id) ?? []), item]);
      }
      return requestsByGroup;
    }
  },
);
