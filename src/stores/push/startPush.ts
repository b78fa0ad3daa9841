import { makeStale } from '@/services/sharedData';
import { NotificationStore } from '../notifications/NotificationStore';
import { UserPromotions } from '../user/UserPromotions';
import { PushService } from './PushService';

/** Loads what a message may have changed. */
function refresh(): void {
  void UserPromotions.getDiscounts();
  makeStale('/notificationsSummary');
  const { requests, notifications } = NotificationStore;
  // The requests are needed in any case: by them an answer that got lost is known to have arrived.
  void (requests.isIdle ? requests.getFirstPage() : requests.renew());
  void notifications.renew();
}

/** Has the messages for a user come to this device. */
export async function startPush(userId: number | string, isCurrent: () => boolean): Promise<void> {
  if ((await PushService.init(refresh)) && isCurrent()) await PushService.setUserId(userId);
}
