import type { MoneyLike } from '@/lib/Money';
import { imageAddress } from '../imageAddress';
import type { FeedPost, SecretStatus } from './Group';
import type { GroupStatus } from './groupStatus';
import type { Timeframe } from './postFormRules';

/** A member, as a row of faces shows them. */
export interface JoinerFace {
  userId?: number;
  name: string;
  surname: string;
  imagePath?: string | null;
}

/** A group as the search service describes it. */
export interface SharingPostHit {
  sharingPostId: number;
  postTitle: string;
  postDescription?: string | null;
  imagePath: string | null;
  monthlyPrice: MoneyLike;
  feePrice: MoneyLike;
  frequency: Timeframe;
  freeAvailability: number;
  totalAvailability: number;
  tags: string[];
  serviceId: number;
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
  relation?: string | null;
  joiners?: JoinerFace[] | null;
  secretStatus?: SecretStatus;
  createdAt?: string;
  updatedAt?: string;
  trust?: number;
  admin: {
    userId: number;
    adminName: string;
    adminSurname: string;
    adminFullname?: string;
    imagePath?: string | null;
    ratings?: number | null;
    trust?: number;
    verified?: boolean;
    emailVerified?: boolean;
    cellphoneVerified?: boolean;
    lastSession?: string | null;
    /** In minutes. */
    adminAvgTime?: number | null;
  };
}

const statusOf = ({ active }: SharingPostHit): GroupStatus =>
  active === true ? 'active' : active || 'suspended';

function toFeedPost(hit: SharingPostHit) {
  const { admin, category, categoryId, joiners, marketCountry, points, relation, secretStatus } = hit;
  return {
    admin: {
      id: admin.userId,
      image: imageAddress(admin.imagePath) ?? null,
      name: admin.adminName,
      surname: admin.adminSurname,
      trust: hit.trust,
      ...admin,
    },
    details: {
      id: hit.sharingPostId,
      title: hit.postTitle,
      postDescription: hit.postDescription,
      image: hit.imagePath,
      price: hit.monthlyPrice,
      fee: hit.feePrice,
      frequency: hit.frequency,
      subscription: hit.frequency?.toUpperCase(),
      freeSlots: hit.freeAvailability,
      totalSlots: hit.totalAvailability,
      isPublic: !hit.hide,
      status: statusOf(hit),
      serviceId: hit.serviceId,
      serviceGroupId: hit.version,
      serviceTag: hit.tags?.[0],
      createdAt: hit.createdAt,
      updatedAt: hit.updatedAt,
      version: hit.updatedAt,
      ...{ category, categoryId, joiners, marketCountry, points, relation, secretStatus },
    },
    me: {},
    rating: secretStatus === 'MISSING' ? (false as const) : secretStatus,
  };
}

/** Search results as the cards show groups. */
export const toFeedPosts = (hits: readonly SharingPostHit[] | Record<string, SharingPostHit>): FeedPost[] =>
  Object.values(hits).map(toFeedPost);
