import type { MoneyLike } from '@/lib/Money';
import type { SecretStatus } from '@/services/groups/Group';
import type { PaidPeriod } from '@/services/groups/paidPeriod';

export interface SharingCardProps {
  sharingPostId: number;
  /** Tag of the service; "custom" for services outside the catalogue. */
  tag?: string;
  title: string;
  cover?: string | undefined;
  postUrl: string;
  price: MoneyLike;
  /** The price includes a discount for this user. */
  discounted?: boolean;
  frequency: PaidPeriod;
  /** Number of free slots; undefined if unknown. */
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
  /** Checks on press whether the group still accepts requests. If not, opens similar groups. */
  checkIfPostMustBeHidden?: boolean;
  /** Doesn't dim full groups. */
  noOpacity?: boolean;
  onClick: () => void;
  onClickAdmin: () => void;
}
