import type { TextKey } from '@/i18n/Texts';
import { CUSTOM_PLAN } from '@/services/groups/catalogue';
import type { FeedPost } from '@/services/groups/Group';
import { NotificationStore } from '@/stores/notifications/NotificationStore';

interface LabelledPost extends Pick<FeedPost, 'me'> {
  details: Pick<FeedPost['details'], 'id'> &
    Partial<Pick<FeedPost['details'], 'status' | 'freeSlots' | 'serviceId'>>;
}

interface Label {
  text: TextKey;
  tone: 'dark' | 'red' | 'violet';
}

/** Returns the label on a group's cover: the most important fact about the group, if any. */
export function cardLabel({ details, me }: LabelledPost): Label | undefined {
  // Users whose payment awaits confirmation already have a slot, so “full” doesn't concern them.
  if (me?.status === 'pending_payment' || me?.status === 'confirm')
    return { text: 'PostCard.Label.pendingPayment', tone: 'dark' };
  if (details.status === 'suspended') return { text: 'PostCard.Label.suspended', tone: 'dark' };
  if (details.freeSlots === 0) return { text: 'PostCard.Label.full', tone: 'dark' };
  if (NotificationStore.requestsByPost.has(details.id))
    return { text: 'PostCard.Label.pendingRequests', tone: 'red' };
  if (me?.status === 'inside') return { text: 'PostCard.Label.accepted', tone: 'red' };
  if (me?.status === 'visitor' && details.serviceId === CUSTOM_PLAN)
    return { text: 'PostCard.Label.custom', tone: 'violet' };
  return undefined;
}
