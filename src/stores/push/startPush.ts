import { PushService } from '@/device/push/PushService';
import { invalidateOwnGroup } from '@/services/groups/groupLists';
import { invalidateMoney } from '@/services/invalidateMoney';
import { invalidateContacts } from '@/services/relations';
import { invalidate } from '@/services/sharedCache';
import { AppShellStore } from '../AppShellStore';
import { isAboutContacts } from '../notifications/NotificationItem';
import { NotificationStore } from '../notifications/NotificationStore';
import { UserPromotions } from '../user/UserPromotions';
import { openPushNotification, readPush } from './pushActions';

/** Reloads the data that a push notification makes stale. */
function refresh(message: unknown): void {
  const { sharingPostId, type, userId } = readPush(message);
  void UserPromotions.getDiscounts();
  invalidate('/notificationsSummary');
  const { requests, notifications } = NotificationStore;
  // Loads the requests even if no list is open. They show whether an earlier answer has arrived, in case its
  // response was lost.
  if (requests.isIdle) void requests.getFirstPage();
  else void requests.renew();
  void notifications.renew();
  if (isAboutContacts(type)) invalidateContacts(userId);
  else invalidateMoney();
  if (sharingPostId !== undefined) invalidateOwnGroup(sharingPostId);
}

function receive(message: unknown): void {
  refresh(message);
  AppShellStore.set('onesignalNotification', Object(message));
}

export async function startPush(userId: number | string, isCurrent: () => boolean): Promise<void> {
  const isReady = await PushService.init({ onDisplay: receive, onOpen: openPushNotification });
  if (isReady && isCurrent()) await PushService.setUserId(userId);
}
