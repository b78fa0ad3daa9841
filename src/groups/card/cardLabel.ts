import type { TextKey } from '@/i18n/Texts';
import { CUSTOM_PLAN } from '@/services/groups/catalogue';
import type { FeedPost } from '@/services/groups/Group';
import { type Standing, standingIn } from '@/services/groups/standing';
import { NotificationStore } from '@/stores/notifications/NotificationStore';

interface LabelledPost extends Pick<FeedPost, 'me'> {
  details: Pick<FeedPost['details'], 'id'> &
    Partial<Pick<FeedPost['details'], 'status' | 'freeSlots' | 'serviceId' | 'serviceTag'>>;
  userStatus?: 'pending' | 'accepted';
}

type Label = { text: TextKey; tone: 'dark' | 'red' | 'violet' };

const full: Label = { text: 'PostCard.Label.full', tone: 'dark' };

const labels: Partial<Record<Standing, Label>> = {
  toRenew: { text: 'PostCard.Label.pendingPayment', tone: 'dark' },
  closing: { text: 'PostCard.Label.suspended', tone: 'dark' },
  closed: { text: 'PostCard.Label.ended', tone: 'dark' },
  inReview: { text: 'PostCard.Label.pending', tone: 'dark' },
  full,
  accepted: { text: 'PostCard.Label.accepted', tone: 'red' },
};

/** What stands over a group's cover: the first thing that somebody has to know about it, if there is one. */
export function cardLabel(post: LabelledPost): Label | undefined {
  const { details, me } = post;
  // Whoever has a share to pay learns that first, of a closing group, too.
  const standing = me?.status === 'pending_payment' ? 'toRenew' : standingIn(post);
  const label = labels[standing] ?? (details.freeSlots === 0 ? full : undefined);
  if (label?.tone === 'dark') return label;
  if (NotificationStore.requestsByPost.has(details.id))
    return { text: 'PostCard.Label.pendingRequests', tone: 'red' };
  if (me?.status === 'visitor' && details.serviceId === CUSTOM_PLAN)
    return { text: 'PostCard.Label.custom', tone: 'violet' };
  return label;
}
