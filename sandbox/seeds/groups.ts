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
  /** Path of the cover on the image service. If null, the app shows the service's cover. */
  image: string | null;
  /** Amounts per slot and period, in cents: what the owner receives, and Mivelo's fee on top. */
  price: number;
  fee: number;
  currency: string;
  frequency: 'monthly' | 'annual';
  /** How often the owner of a custom group pays for the service. Other groups have this in their plan. */
  subscription?: Plan['duration'];
  /** Number of members, without the owner. */
  totalSlots: number;
  relation: Relation;
  marketCountry: string;
  /** False for custom groups that the operator hasn't approved yet. */
  isVerified: boolean;
  isPublic: boolean;
  /** Accepts no join requests, even if slots are free. */
  isHidden: boolean;
  /** Number of remaining lessons, in groups with live lessons. */
  lessons?: number;
  createdAt: string;
  /** Past or future end of the group. Null if it is open. */
  closedAt: string | null;
}

/**
 * Relation of a user to a group, with one record per user and group. Owners and visitors have none. Users
 * with the status "ended" (left) or "kicked" stay in the group until `expiresAt`. `statusOf` returns the
 * current status.
 */
export interface Membership {
  id: number;
  groupId: number;
  accountId: number;
  status: 'pending' | 'inside' | 'joiner' | 'ended' | 'kicked';
  relation: Relation;
  wasInvited: boolean;
  askedAt: string;
  /** Time of the first payment. */
  joinedAt: string | null;
  expiresAt: string | null;
  /** Pays each period manually instead of renewing automatically. */
  renewsByHand?: boolean;
  /** Promotion that the join request referred to. */
  promoTag: string | null;
}

/** Pending invitation to a group. */
export interface Invite {
  id: number;
  groupId: number;
  accountId: number;
  relation: Relation | null;
  createdAt: string;
}

/** Data that members need to use the service: credentials, or a postal address and a link. */
export interface Secret {
  groupId: number;
  type: SecretType | null;
  encrypted: string;
  /** Whether the data worked, by the account of the member who tried it. */
  verdicts: Record<number, Verdict>;
  seenBy: number[];
}

export interface Verdict {
  status: 'VALID' | 'WRONG';
  at: string;
}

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
    /** Group ids by the token of an invitation link. The link shows the group to anyone. */
    inviteTokens: {} as Record<string, number>,
    /** Groups that users opened through a link. The token is empty if the link wasn't an invitation. */
    selfInvites: [] as { accountId: number; postId: number; token: string }[],
    /** E-mail addresses of members to which the owner sends the service's own invitation. */
    joinerEmails: [] as { groupId: number; accountId: number; email: string }[],
    /** Groups that have to move to another streaming plan, by the owner's account. */
    groupsToMigrate: { [SOFIA]: storyIds.toMigrate } as Record<number, number>,
    /** Time of each move, by the id of the old group. */
    migrations: {} as Record<number, number>,
  };
}
