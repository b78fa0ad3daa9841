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

/** What stands over a group's cover: the first thing that somebody has to know about it, if there is one. */
export function cardLabel({ details, me }: LabelledPost): Label | undefined {
  // Whoever has only the bank left to ask has a slot: a full group is no bad news to them.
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
