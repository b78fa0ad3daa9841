import { urlPath } from '@/lib/urls';
import { fetchUms } from './fetchers';
import { invalidate } from './sharedCache';

export type RelationStatus = 'me' | 'pending' | 'connected' | 'not_connected' | 'declined';

export interface Relation {
  status: RelationStatus;
  /** Kind of relation, e.g. "FRIEND". */
  relation: string | null;
  /** Id of the user who sent the request. */
  sentBy: number | null;
}

/** Normalises a relation: the service uses upper case and omits missing fields. */
export function readRelation(relation: unknown): Relation {
  const { status, relation: kind, sentBy } = Object(relation);
  return {
    status: String(status || 'not_connected').toLowerCase() as RelationStatus,
    relation: kind || null,
    sentBy: sentBy ?? null,
  };
}

export async function fetchRelation(userId: number | string): Promise<Relation> {
  const { relation } = await fetchUms<{ relation: unknown }>(urlPath`/user/${userId}`);
  return readRelation(relation);
}

/**
 * Checks after a failed response whether a contact request was accepted or declined as the user wanted,
 * possibly on another device.
 */
export async function hasExpectedRelation(
  shouldBeAccepted: boolean,
  userId: number | string,
): Promise<boolean> {
  const { status } = await fetchRelation(userId);
  return shouldBeAccepted ? status === 'connected' : status !== 'pending' && status !== 'connected';
}

/** Reloads the data that depends on a relation, except the lists of contacts. */
export function invalidateRelation(userId?: number | string): void {
  invalidate('/feed', '/carousel/byFriends', '/carousel/networkMultiSearch', '/peopleNetwork/peopleSearch');
  if (userId !== undefined) invalidate(urlPath`/user/${userId}`);
}

/**
 * Like `invalidateRelation`, but also reloads the lists of contacts. For changes made outside these lists.
 */
export function invalidateContacts(userId?: number | string): void {
  invalidate('/social/v2/contacts');
  invalidateRelation(userId);
}
