import { isMoneyLike, Money, type MoneyLike } from '@/lib/Money';
import { imageAddress } from '../imageAddress';
import type { FeedPost, SecretStatus } from './Group';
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

/** As the service sends it: any field may be missing. */
type BareHit = Partial<Omit<SharingPostHit, 'admin'>> & { admin?: Partial<SharingPostHit['admin']> };

const whatIsMissing = {
  frequency: 'monthly',
  totalAvailability: 0,
  tags: [],
  joiners: [],
  active: true,
} satisfies BareHit;

const nobody: SharingPostHit['admin'] = { userId: 0, adminName: '', adminSurname: '' };

function readHit(hit: BareHit): SharingPostHit | [] {
  const { sharingPostId, postTitle, monthlyPrice, feePrice } = hit;
  if (!sharingPostId || !postTitle || !isMoneyLike(monthlyPrice)) return [];
  return {
    ...whatIsMissing,
    ...hit,
    sharingPostId,
    postTitle,
    monthlyPrice,
    feePrice: isMoneyLike(feePrice) ? feePrice : Money.zero(monthlyPrice.currency),
    admin: { ...nobody, ...hit.admin },
  };
}

/** Groups that were found. One without a name or a price can't be shown: it is left out, and no other with it. */
export const readHits = (answer: object | null | undefined): SharingPostHit[] =>
  Object.values(answer ?? {}).flatMap(readHit);

const statusOf = ({ active }: SharingPostHit): GroupStatus =>
  active === true ? 'active' : active || 'suspended';

function toFeedPost(hit: SharingPostHit) {
  const { admin, category, categoryId, joiners, marketCountry, points, relation, secretStatus } = hit;
  return {
    admin: {
      id: admin.userId,
      image: imageAddress(admin.imagePath),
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
      subscription: hit.frequency.toUpperCase(),
      freeSlots: hit.freeAvailability,
      totalSlots: hit.totalAvailability,
      isPublic: !hit.hide,
      status: statusOf(hit),
      serviceId: hit.serviceId,
      serviceGroupId: hit.version,
      serviceTag: hit.tags[0],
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
export const toFeedPosts = (answer: object | null | undefined): FeedPost[] =>
  readHits(answer).map(toFeedPost);
