import type { FeedPost } from './Group';
import { statusRules } from './groupStatus';
import type { MembershipStatus } from './MembershipStatus';

export type UserGroupStatus =
  | 'closing'
  | 'closed'
  /** Has a slot, but has to pay the next share manually. */
  | 'toRenew'
  | 'owner'
  /** The group is in review (see `isInReview`). The user owns it or can't join yet. */
  | 'inReview'
  | 'member'
  /** Has a slot until the paid period ends. */
  | 'leaving'
  /** No slot is left, whether the user was accepted or not. */
  | 'full'
  /** Has to pay the share or to confirm the payment with the bank. */
  | 'accepted'
  | 'asked'
  | 'outside';

const statusByMembership: Record<MembershipStatus, UserGroupStatus> = {
  owner: 'owner',
  joiner: 'member',
  pending_payment: 'toRenew',
  suspended: 'leaving',
  accepted: 'accepted',
  inside: 'accepted',
  confirm: 'accepted',
  request_submitted: 'accepted',
  pending: 'asked',
  visitor: 'outside',
  ended: 'outside',
  kicked: 'outside',
};

const WITHOUT_SLOT: readonly UserGroupStatus[] = ['accepted', 'asked', 'outside'];

interface GroupOfUser {
  details: Partial<Pick<FeedPost['details'], 'status' | 'freeSlots' | 'serviceTag'>>;
  me?: { status?: MembershipStatus | undefined };
  /** Status of the user's request, in the list of pending requests. */
  userStatus?: 'pending' | 'accepted';
}

/** Whether the user has a payment in progress, which already occupies a slot. */
export const isPaying = ({ me }: Pick<GroupOfUser, 'me'>): boolean =>
  me?.status === 'confirm' || me?.status === 'request_submitted';

/** New custom groups are reviewed before others can join. */
export const isInReview = ({
  status,
  serviceTag,
}: Partial<Pick<FeedPost['details'], 'status' | 'serviceTag'>>): boolean =>
  serviceTag === 'custom' && statusRules(status).label === 'new';

/**
 * Returns the user's status in a group. All screens use this function. An unknown membership counts as
 * "outside".
 */
export function userGroupStatus(group: GroupOfUser): UserGroupStatus {
  const { details, me, userStatus } = group;
  const { label } = statusRules(details.status);
  if (label === 'closing' || label === 'closed') return label;
  const membership = userStatus === 'accepted' ? 'accepted' : (me?.status ?? 'visitor');
  const status = statusByMembership[membership] ?? 'outside';
  const isWithoutSlot = WITHOUT_SLOT.includes(status) && !isPaying(group);
  if (isInReview(details) && (isWithoutSlot || status === 'owner')) return 'inReview';
  return details.freeSlots === 0 && isWithoutSlot ? 'full' : status;
}
