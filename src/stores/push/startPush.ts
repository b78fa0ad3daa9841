import { makeStale } from '@/services/sharedData';
import { NotificationStore } from '../NotificationStore';
import { UserPromotions } from '../user/UserPromotions';
import { PushService } from './PushService';

/** What a message may have changed. */
function refresh(): void {
  void UserPromotions.getPromoTokenToUse();
  void UserPromotions.getPromoTokenToUseForFirstPaymentV2();
  void UserPromotions.getPromoTokenToUseForRenewV2();
  void UserPromotions.getCrossSelling();
  makeStale('/notificationsSummary');
  for (const list of [NotificationStore.requests, NotificationStore.notifications]) {
    const pages = list.current - Number(list.isBlocked);
    // Nobody who has scrolled on is thrown back to the first page.
    if (!list.isIdle && pages <= 1) void list.refresh();
  }
}

/** Has the messages for a user come to this device. */
export async function startPush(userId: number | string, isCurrent: () => boolean): Promise<void> {
  if ((await PushService.init(refresh)) && isCurrent()) await PushService.setUserId(userId);
}
