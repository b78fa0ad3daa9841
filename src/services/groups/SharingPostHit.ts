import type { MoneyLike } from '@/lib/Money';
import type { SecretStatus } from './Group';
import type { GroupStatus } from './groupStatus';
import type { Timeframe } from './postFormRules';

export interface JoinerFace {
  userId?: number;
  name: string;
  surname: string;
  imagePath?: string;
}

export interface SharingPostHit {
  sharingPostId: number;
  postTitle: string;
  postDescription?: string;
  imagePath?: string;
  monthlyPrice: MoneyLike;
  feePrice: MoneyLike;
  frequency: Timeframe;
  /** If unknown, the group doesn't count as full. */
  freeAvailability?: number;
  totalAvailability: number;
  tags: string[];
  serviceId?: number;
  /** The service's id in the catalogue. */
  version?: number;
  /** The group's status, or just whether it is active. */
  active: GroupStatus | boolean;
  /** Whether only the owner's contacts can see the group. */
  hide?: boolean;
  category?: string;
  categoryId?: number;
  marketCountry?: string;
  points?: number;
  relation?: string;
  joiners: JoinerFace[];
  secretStatus?: SecretStatus;
  createdAt?: string;
  updatedAt?: string;
  trust?: number;
  admin: {
    userId: number;
    adminName: string;
    adminSurname: string;
    adminFullname?: string;
    imagePath?: string;
    ratings?: number;
    trust?: number;
    verified?: boolean;
    emailVerified?: boolean;
    cellphoneVerified?: boolean;
    lastSession?: string;
    /** In minutes. */
    adminAvgTime?: number;
  };
}
