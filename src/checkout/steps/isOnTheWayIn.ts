import { PostStore } from '@/groups/PostStore';

/** Whether the open group's first steps concern the user. */
export function isOnTheWayIn(): boolean {
  const { isInReview, isUserOutside, wasInvited, isUserPending, isUserAccepted } = PostStore;
  if (isInReview) return false;
  return isUserOutside || (Boolean(wasInvited) && (isUserPending || isUserAccepted));
}
