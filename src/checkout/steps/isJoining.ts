import { PostStore } from '@/groups/PostStore';

/** Whether the open group's first steps concern the user. */
export function isJoining(): boolean {
  const { isShut, isUserOutside, wasInvited, isUserPending, isUserAccepted } = PostStore;
  if (isShut) return false;
  return isUserOutside || (Boolean(wasInvited) && (isUserPending || isUserAccepted));
}
