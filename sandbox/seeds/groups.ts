import type { Plan, Relation, SecretType } from './catalogue.ts';
import { groupStories } from './groupStories.ts';
import { groupsOfMarkets } from './groupsOfMarkets.ts';
import { SOFIA } from './personIds.ts';
import { storyIds } from './storyIds.ts';

export interface Group {
  id: number;
  ownerId: number;
  planId: number;
  title: string;
  description: string;
  /** Where the cover lies on the image service; null shows the service's. */
  image: string | null;
  /** What the owner receives for a slot and period, and what Mivelo adds on top: whole cents. */
  price: number;
  fee: number;
  currency: string;
  frequency: 'monthly' | 'annual';
  /** How the owner pays for what is shared, where no plan says what it costs. */
  subscription?: Plan['duration'];
  /** Slots for members; the owner's own isn't counted. */
  totalSlots: number;
  relation: Relation;
  marketCountry: string;
  /** False for a custom group until somebody has looked at what it shares. */
  isVerified: boolean;
  isPublic: boolean;
  /** Takes no more requests, though it has free slots. */
  isHidden: boolean;
  /** How many there are to come, in a group of live lessons. */
  lessons?: number;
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
  /** Pays each period anew instead of letting it be charged. */
  renewsByHand?: boolean;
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

/** The shared account's log-in data or address. */
export interface Secret {
  groupId: number;
  type: SecretType | null;
  encrypted: string;
  /** What each member found when trying it. */
  verdicts: Record<number, Verdict>;
  seenBy: number[];
}

export interface Verdict {
  status: 'VALID' | 'WRONG';
  at: string;
}

/** Groups with all that hangs on them. */
export interface GroupRecords {
  groups: Group[];
  memberships: Membership[];
  invites: Invite[];
  secrets: Secret[];
}

export function groupSeeds() {
  const stories = groupStories();
  const others = groupsOfMarkets();
  return {
    groups: [...stories.groups, ...others.groups],
    memberships: [...stories.memberships, ...others.memberships],
    invites: stories.invites,
    secrets: [...stories.secrets, ...others.secrets],
    /** Tokens of links by which anybody may look into a group, by token. */
    inviteTokens: {} as Record<string, number>,
    /** Groups into which somebody came by an invitation link of their own. */
    selfInvites: [] as { accountId: number; postId: number; token: string }[],
    /** Addresses to which the owner of a group sends the service's invitation. */
    joinerEmails: [] as { groupId: number; accountId: number; email: string }[],
    /** By account, the group whose streaming plan has to move to another one. */
    groupsToMigrate: { [SOFIA]: storyIds.toMigrate } as Record<number, number>,
    /** When each of them was moved, by the old group. */
    migrations: {} as Record<number, number>,
  };
}
