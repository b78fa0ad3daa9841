import type { OwnPost } from '@/services/groups/Group';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';

/** A group of the user's own lists, and how the user stands to it. */
export interface OwnGroup extends Omit<OwnPost, 'details' | 'me'> {
  details: OwnPost['details'] & {
    closedAt?: string;
  };
  me: {
    status?: MembershipStatus;
    nextRenewal?: string;
    youWillLeave?: string;
  };
  /** How a request stands. */
  userStatus?: 'pending' | 'accepted';
}

/** The groups that the user has asked to join, belongs to, or runs. */
export const OWN_TABS = ['pending', 'joined', 'created'] as const;

export type OwnTab = (typeof OWN_TABS)[number];
