import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { PostStore } from '../PostStore';

const STATUSES_WITH_PAGE: readonly (MembershipStatus | '')[] = [
  'visitor',
  'pending',
  'inside',
  'request_submitted',
  'joiner',
  'owner',
];

/**
 * Whether the open group is an experience with a page for the user's membership status. These pages require a
 * price.
 */
export const hasExperienceView = (): boolean =>
  PostStore.isExperience && PostStore.hasPrice && STATUSES_WITH_PAGE.includes(PostStore.userStatus);
