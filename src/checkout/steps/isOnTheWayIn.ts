import { PostStore } from '@/groups/PostStore';

/** Whether the open group's first steps concern the user. */
export function isOnTheWayIn(): boolean {
  const { userStatus, wasInvited } = PostStore;
  if (userStatus === 'visitor' || userStatus === 'ended') return true;
  return Boolean(wasInvited) && (userStatus === 'pending' || userStatus === 'inside');
}
