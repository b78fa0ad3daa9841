import type { MoneyLike } from '@/lib/Money';
import type { GroupStatus } from './groupStatus';
import type { MembershipStatus } from './MembershipStatus';
import type { RelationKind, Timeframe } from './postFormRules';

/** Type of the credentials that a group shares. */
export type SecretType = string;

/** State of a group's credentials: none saved, saved, confirmed by members, or reported as wrong. */
export type SecretStatus = 'MISSING' | 'UNKNOWN' | 'VALID' | 'WRONG';

export interface PostDetails {
  id: number;
  title: string;
  description: string;
  image: string | null;
  /** If unknown, users can still request a slot: the service refuses the request if the group is full. */
  freeSlots?: number;
  totalSlots: number;
  priceWithFee: MoneyLike;
  priceNoFee: MoneyLike;
  fee: MoneyLike;
  frequency: Timeframe;
  subscription: string | null;
  createdAt: string;
  tag: string;
  relation: RelationKind | null;
  /** Tag of the service to which the plan belongs. */
  groupTag: string;
  serviceGroupId: number;
  /** Id of the plan; 1 for custom groups. */
  serviceId: number;
  serviceTag: string;
  status: GroupStatus;
  isPublic: boolean;
  secretType: SecretType | null;
  /** Whether the owner can choose the title. */
  freeTitle: boolean;
  showFamilyPopup?: boolean;
  changeSlots?: boolean;
  comunicationChannels?: unknown;
}

export interface PostAdmin {
  id: number;
  name: string;
  surname: string;
  trust: number;
  image: string | null;
  postCreated: number;
  postJoined: number;
  lastSession: string | null;
  memberSince: string | null;
  facebookVerified: boolean;
  googleVerified: boolean;
  phoneVerified: boolean;
  adminDescription?: string | null;
  /** In minutes. */
  chatResponseTime?: number | null;
}

export interface PostViewer {
  status: MembershipStatus;
  relationWithAdmin: string | null;
  /** Whether the user has an open invitation. */
  invited?: boolean;
  /** Whether the user joined through an invitation. */
  wasInvited?: boolean;
  exJoiner?: boolean;
}

export interface PostMember {
  id: number;
  name: string;
  surname: string;
  image: string | null;
  trust?: number;
  /** Format "YYYY-MM-DD". */
  joinerSince?: string | null;
  /** End of the last paid period. */
  expiredAt?: string | null;
  expired?: boolean;
  status?: MembershipStatus;
  /** Whether the member has to pay the next share manually. */
  renewable?: boolean;
  expiration?: { expired?: boolean; date?: string | null };
}

type PriceField = 'priceWithFee' | 'priceNoFee' | 'fee';

/** Details whose prices are either all known or all undefined. */
export type DetailsWithOptionalPrices = Omit<PostDetails, PriceField> &
  Partial<Pick<PostDetails, PriceField>>;

export interface SharingPostDetail {
  details: DetailsWithOptionalPrices;
  admin: PostAdmin;
  me: PostViewer;
  /** A list, or a record whose values are the members. */
  members?: PostMember[] | Record<string, PostMember>;
  promoTokensReservationId?: string | number | null;
}

/** A group in a list, as returned by `readPosts`. */
export interface FeedPost {
  /** If set, the item is an advert and has no other fields. */
  banner?: unknown;
  details: Pick<PostDetails, 'id' | 'title' | 'frequency' | 'freeSlots' | 'totalSlots'> &
    Partial<Pick<PostDetails, 'status' | 'serviceId' | 'serviceTag' | 'isPublic' | 'createdAt'>> & {
      image?: string;
      price: MoneyLike;
      fee: MoneyLike;
    };
  admin: Pick<PostAdmin, 'id' | 'name' | 'surname'> & Partial<Pick<PostAdmin, 'image' | 'trust'>>;
  me: { status?: MembershipStatus; lastPayment?: string; youWillLeave?: string };
  /** False if no credentials are saved. */
  rating?: SecretStatus | false;
}

/** One of the user's own groups, as returned by `readOwnPosts`. Its price can be unknown. */
export interface OwnPost extends Omit<FeedPost, 'details'> {
  details: Omit<FeedPost['details'], 'price' | 'fee'> & Partial<Pick<FeedPost['details'], 'price' | 'fee'>>;
}
