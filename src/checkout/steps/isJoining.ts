import { PostStore } from '@/groups/PostStore';

/** Whether the checkout starts with the relation and safety steps. Members only have to pay. */
export function isJoining(): boolean {
  const { isShut, isUserOutside, wasInvited, isUserPending, isUserAccepted } = PostStore;
  if (isShut) return false;
  return isUserOutside || (Boolean(wasInvited) && (isUserPending || isUserAccepted));
}
