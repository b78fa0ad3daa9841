import type { MoneyLike } from '@/lib/Money';
import type { SecretStatus } from './Group';
import type { GroupStatus } from './groupStatus';
import type { Timeframe } from './postFormRules';

/** A member, as a row of faces shows them. */
export interface JoinerFace {
  userId?: number;
  name: string;
  surname: string;
  imagePath?: string;
}

/** A group as the search service describes it. */
export interface SharingPostHit {
  sharingPostId: number;
  postTitle: string;
  postDescription?: string;
  imagePath?: string;
  monthlyPrice: MoneyLike;
  feePrice: MoneyLike;
  frequency: Timeframe;
  /** Where nobody knows it, the group isn't full. */
  freeAvailability?: number;
  totalAvailability: number;
  tags: string[];
  serviceId?: number;
  /** The service's id in the catalogue. */
  version?: number;
  /** Its status, or only whether it is open. */
  active: GroupStatus | boolean;
  /** Only contacts see it. */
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
