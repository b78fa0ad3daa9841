import type { FeedPost } from './Group';
import { statusRules } from './groupStatus';
import type { MembershipStatus } from './MembershipStatus';

/** What matters first about a user and a group. */
export type UserGroupStatus =
  | 'closing'
  | 'closed'
  /** Has a slot, and the next share waits to be paid by hand. */
  | 'toRenew'
  | 'owner'
  /** Runs a group that `isInReview`, or would like to be in one: nobody gets in yet. */
  | 'inReview'
  | 'member'
  /** Has a slot until the paid period ends. */
  | 'leaving'
  /** Others have taken the last slot, whether the user has been accepted or not. */
  | 'full'
  /** Has the share to pay, or the bank still to ask. */
  | 'accepted'
  | 'asked'
  | 'outside';

const standings: Record<MembershipStatus, UserGroupStatus> = {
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

/** Their payment is on its way, and has the slot. */
const PAYING: readonly (MembershipStatus | undefined)[] = ['confirm', 'request_submitted'];

interface GroupOfUser {
  details: Partial<Pick<FeedPost['details'], 'status' | 'freeSlots' | 'serviceTag'>>;
  me?: { status?: MembershipStatus | undefined };
  /** How a request stands, in the list of those that wait. */
  userStatus?: 'pending' | 'accepted';
}

/** Somebody looks first at what a new custom group shares. */
export const isInReview = ({
  status,
  serviceTag,
}: Partial<Pick<FeedPost['details'], 'status' | 'serviceTag'>>): boolean =>
  serviceTag === 'custom' && statusRules(status).label === 'new';

/** How the user stands to a group, the same on every screen that says it. */
export function userGroupStatus({ details, me, userStatus }: GroupOfUser): UserGroupStatus {
  const { label } = statusRules(details.status);
  if (label === 'closing' || label === 'closed') return label;
  const standing = userStatus === 'accepted' ? 'accepted' : standings[me?.status ?? 'visitor'];
  const isWithoutSlot = WITHOUT_SLOT.includes(standing) && !PAYING.includes(me?.status);
  if (isInReview(details) && (isWithoutSlot || standing === 'owner')) return 'inReview';
  return details.freeSlots === 0 && isWithoutSlot ? 'full' : standing;
}
