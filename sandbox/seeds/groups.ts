import type { Relation } from './catalogue.ts';

export interface Group {
  id: number;
  ownerId: number;
  planId: number;
  title: string;
  description: string;
  /** Address of the cover; null shows the service's. */
  image: string | null;
  /** What the owner receives for a slot and period, and what Mivelo adds on top: whole cents. */
  price: number;
  fee: number;
  currency: string;
  frequency: 'monthly' | 'annual';
  /** Slots for members; the owner's own isn't counted. */
  totalSlots: number;
  relation: Relation;
  marketCountry: string;
  /** False for a custom group until somebody has looked at what it shares. */
  isVerified: boolean;
  isPublic: boolean;
  /** Takes no more requests, though it has free slots. */
  isHidden: boolean;
  createdAt: string;
  /** When it ends, or has ended; null while it is open. */
  closedAt: string | null;
}

/**
 * Somebody's way through a group, one record a person and group. Who has none is a visitor, and the owner has none
 * either. "ended" (has left) and "kicked" hold from `expiresAt` on. How the person stands today: `statusOf`.
 */
export interface Membership {
  id: number;
  groupId: number;
  accountId: number;
  status: 'pending' | 'inside' | 'joiner' | 'ended' | 'kicked';
  relation: Relation;
  /** Came in through the owner's invitation. */
  wasInvited: boolean;
  askedAt: string;
  /** When the first share was paid. */
  joinedAt: string | null;
  /** When the paid period ends. */
  expiresAt: string | null;
  /** The promotion that the request named. */
  promoTag: string | null;
}

/** An invitation that waits for its answer. */
export interface Invite {
  id: number;
  groupId: number;
  accountId: number;
  relation: Relation | null;
  createdAt: string;
}

/** The shared account's log-in data or address, encrypted. */
export interface Secret {
  groupId: number;
  kind: string;
  encrypted: string;
  updatedAt: string;
  /** What each member found when trying it. */
  verdicts: Record<number, 'VALID' | 'WRONG'>;
  seenBy: number[];
}

export const groupSeeds = () => ({
  groups: [] as Group[],
  memberships: [] as Membership[],
  invites: [] as Invite[],
  secrets: [] as Secret[],
  /** Tokens of links by which anybody may look into a group, by group. */
  inviteTokens: {} as Record<string, number>,
  /** Groups into which somebody came by an invitation link of their own. */
  selfInvites: [] as { accountId: number; postId: number; token: string }[],
  /** By account, the group whose streaming plan has to move to another one. */
  groupsToMigrate: {} as Record<number, number>,
});
