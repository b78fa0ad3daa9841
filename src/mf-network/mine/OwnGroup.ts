import type { OwnPost } from '@/services/groups/Group';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';

export interface OwnGroup extends Omit<OwnPost, 'details' | 'me'> {
  details: OwnPost['details'] & {
    closedAt?: string;
  };
  me: {
    status?: MembershipStatus;
    lastPayment?: string;
    nextRenewal?: string;
    youWillLeave?: string;
  };
  /** Status of a request to join. */
  userStatus?: 'pending' | 'accepted';
}

export const OWN_TABS = ['pending', 'joined', 'created'] as const;

export type OwnTab = (typeof OWN_TABS)[number];
