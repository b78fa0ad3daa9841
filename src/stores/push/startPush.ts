import { ownGroupChanged } from '@/services/groups/groupLists';
import { contactsChanged } from '@/services/relations';
import { makeStale } from '@/services/sharedData';
import { isAboutContacts } from '../notifications/NotificationItem';
import { NotificationStore } from '../notifications/NotificationStore';
import { UserPromotions } from '../user/UserPromotions';
import { PushService } from './PushService';
import { readPush } from './pushActions';

/** Says what a message makes old: whoever looks at it sees what has happened. */
function refresh(message: unknown): void {
  const { sharingPostId, type, userId } = readPush(message);
  void UserPromotions.getDiscounts();
  makeStale('/notificationsSummary');
  const { requests, notifications } = NotificationStore;
  // The requests are needed in any case: by them an answer that got lost is known to have arrived.
  if (requests.isIdle) void requests.getFirstPage();
  else void (requests.isBlocked ? requests.refreshWhole() : requests.renew());
  void notifications.renew();
  if (isAboutContacts(type)) contactsChanged(userId);
  if (sharingPostId !== undefined) ownGroupChanged(sharingPostId);
}

/** Has the messages for a user come to this device. */
export async function startPush(userId: number | string, isCurrent: () => boolean): Promise<void> {
  if ((await PushService.init(refresh)) && isCurrent()) await PushService.setUserId(userId);
}
