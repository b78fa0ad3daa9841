import type { OwnPost } from '@/services/groups/Group';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';

/** A group in the lists of the user's own groups, with the user's membership. */
export interface OwnGroup extends Omit<OwnPost, 'details' | 'me'> {
  details: OwnPost['details'] & {
    closedAt?: string;
  };
  me: {
    status?: MembershipStatus;
    nextRenewal?: string;
    youWillLeave?: string;
  };
  /** Status of a request to join. */
  userStatus?: 'pending' | 'accepted';
}

/** Tabs for pending requests, memberships and created groups. */
export const OWN_TABS = ['pending', 'joined', 'created'] as const;

export type OwnTab = (typeof OWN_TABS)[number];
