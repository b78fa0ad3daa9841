import type { MoneyLike } from '@/lib/Money';
import type { GroupStatus } from './groupStatus';
import type { MembershipStatus } from './MembershipStatus';
import type { RelationKind, Timeframe } from './postFormRules';

/** Kinds of log-in data that a group's vault keeps. */
export type SecretType = string;

/** What is known of a group's log-in data: nothing saved, saved, confirmed by members, or reported as wrong. */
export type SecretStatus = 'MISSING' | 'UNKNOWN' | 'VALID' | 'WRONG';

/** A group's own data. */
export interface PostDetails {
  id: number;
  title: string;
  description: string;
  /** The cover's address. */
  image: string | null;
  /** Where nobody knows it, the group isn't full: the service refuses whoever comes too late. */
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
  /** The service whose plans apply. */
  groupTag: string;
  serviceGroupId: number;
  /** The plan; 1 marks a custom group. */
  serviceId: number;
  serviceTag: string;
  status: GroupStatus;
  isPublic: boolean;
  secretType: SecretType | null;
  /** The owner may choose the title. */
  freeTitle: boolean;
  showFamilyPopup?: boolean;
  changeSlots?: boolean;
  comunicationChannels?: unknown;
}

/** The owner, as members see them. */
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

/** The signed-in user's relation to a group. */
export interface PostViewer {
  status: MembershipStatus;
  relationWithAdmin: string | null;
  /** Holds an invitation that waits for an answer. */
  invited?: boolean;
  /** Came in through an invitation. */
  wasInvited?: boolean;
  /** Was a member before. */
  exJoiner?: boolean;
}

export interface PostMember {
  id: number;
  name: string;
  surname: string;
  image: string | null;
  trust?: number;
  /** "YYYY-MM-DD". */
  joinerSince?: string | null;
  /** When the last share runs out. */
  expiredAt?: string | null;
  expired?: boolean;
  status?: MembershipStatus;
  /** The next share has to be paid by hand. */
  renewable?: boolean;
  expiration?: { expired?: boolean; date?: string | null };
}

type Prices = 'priceWithFee' | 'priceNoFee' | 'fee';

/** All prices are there, or none. */
export type KnownDetails = Omit<PostDetails, Prices> & Partial<Pick<PostDetails, Prices>>;

/** A group as its page sees it. */
export interface SharingPostDetail {
  details: KnownDetails;
  admin: PostAdmin;
  me: PostViewer;
  /** A list, or a record that holds the members under any keys. */
  members?: PostMember[] | Record<string, PostMember>;
  promoTokensReservationId?: string | number | null;
}

/** A group as the cards of lists show it, as `readPosts` gives it. */
export interface FeedPost {
  /** No group: an advert stands here, and the row says nothing else. */
  banner?: unknown;
  details: Pick<PostDetails, 'id' | 'title' | 'frequency' | 'freeSlots' | 'totalSlots'> &
    Partial<Pick<PostDetails, 'status' | 'serviceId' | 'serviceTag' | 'isPublic' | 'createdAt'>> & {
      image?: string;
      price: MoneyLike;
      fee: MoneyLike;
    };
  admin: Pick<PostAdmin, 'id' | 'name' | 'surname'> & Partial<Pick<PostAdmin, 'image' | 'trust'>>;
  me: { status?: MembershipStatus; lastPayment?: string; youWillLeave?: string };
  /** False when the service says that nothing is saved. */
  rating?: SecretStatus | false;
}

/** One of the user's own groups, as `readOwnPosts` gives it: it shows also while nobody knows its price. */
export interface OwnPost extends Omit<FeedPost, 'details'> {
  details: Omit<FeedPost['details'], 'price' | 'fee'> & Partial<Pick<FeedPost['details'], 'price' | 'fee'>>;
}
