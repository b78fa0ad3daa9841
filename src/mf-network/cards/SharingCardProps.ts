import type { MoneyLike } from '@/lib/Money';
import type { SecretStatus } from '@/services/groups/Group';
import type { PaidPeriod } from '@/services/groups/paidPeriod';

/** What the cards of groups show, whichever list has found the group. */
export interface SharingCardProps {
  sharingPostId: number;
  /** The service's; "custom" for what people make up themselves. */
  tag?: string;
  title: string;
  cover?: string | undefined;
  /** The group's page in the host. */
  postUrl: string;
  price: MoneyLike;
  /** Costs this user less than others. */
  discounted?: boolean;
  frequency: PaidPeriod;
  /** Missing where nobody knows it. */
  freeAvailability: number | undefined;
  secretStatus?: SecretStatus;
  admin: {
    fullName: string;
    profileUrl: string;
    profilePictureUrl?: string | null;
    ratings?: number;
    trust?: number;
    verified?: boolean;
  };
  joiners: readonly { fullName: string; profilePictureUrl?: string | null }[];
  /** Asks first whether the group still takes requests, and leads to others when it doesn't. */
  checkIfPostMustBeHidden?: boolean;
  /** A full group looks like the others. */
  noOpacity?: boolean;
  onClick: () => void;
  onClickAdmin: () => void;
}
