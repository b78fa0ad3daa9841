import { PostStore } from '@/groups/PostStore';

/** Whether the open group's first steps concern the user. */
export function isOnTheWayIn(): boolean {
  const { isUserOutside, wasInvited, isUserPending, isUserAccepted } = PostStore;
  return isUserOutside || (Boolean(wasInvited) && (isUserPending || isUserAccepted));
}
