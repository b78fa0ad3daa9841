import type { Pager } from '@/services/Pager';
import { makeStale } from '@/services/sharedData';
import type { NotificationItem } from '../NotificationItem';
import { NotificationStore } from '../NotificationStore';
import { UserPromotions } from '../user/UserPromotions';
import { PushService } from './PushService';

/** Nobody who has scrolled on is thrown back to the first page. */
const isShort = ({ current, isBlocked }: Pager<NotificationItem>) => current - Number(isBlocked) <= 1;

/** Loads what a message may have changed. */
function refresh(): void {
  void UserPromotions.getDiscounts();
  makeStale('/notificationsSummary');
  const { requests, notifications } = NotificationStore;
  // The requests are needed in any case: by them an answer that got lost is known to have arrived.
  if (isShort(requests)) void requests.refresh();
  if (isShort(notifications) && !notifications.isIdle) void notifications.refresh();
}

/** Has the messages for a user come to this device. */
export async function startPush(userId: number | string, isCurrent: () => boolean): Promise<void> {
  if ((await PushService.init(refresh)) && isCurrent()) await PushService.setUserId(userId);
}
