import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { PostStore } from '../PostStore';

const VIEWED: readonly (MembershipStatus | '')[] = [
  'visitor',
  'pending',
  'inside',
  'request_submitted',
  'joiner',
  'owner',
];

/** Whether the open group is an experience that has a page of its own for this user. It always names the price. */
export const hasExperienceView = (): boolean =>
  PostStore.isExperience && PostStore.hasPrice && VIEWED.includes(PostStore.userStatus);
