import { address } from '@/lib/address';
import { fetchUms } from './fetchers';
import { invalidate } from './sharedCache';

/** How the signed-in user and somebody else stand to each other. */
export type RelationStatus = 'me' | 'pending' | 'connected' | 'not_connected' | 'declined';

export interface Relation {
  status: RelationStatus;
  /** What they are to each other, such as "FRIEND". */
  relation: string | null;
  /** Who has asked. */
  sentBy: number | null;
}

/** The service writes the status in capitals, and leaves out what isn't there. */
export function readRelation(relation: unknown): Relation {
  const { status, relation: kind, sentBy } = Object(relation);
  return {
    status: String(status || 'not_connected').toLowerCase() as RelationStatus,
    relation: kind || null,
    sentBy: sentBy ?? null,
  };
}

export async function relationWith(userId: number | string): Promise<Relation> {
  const { relation } = await fetchUms<{ relation: unknown }>(address`/user/${userId}`);
  return readRelation(relation);
}

/** Whether a request between the two has ended with a yes, or without one. Elsewhere it may have ended otherwise. */
export async function hasEndedWith(isAccepted: boolean, userId: number | string): Promise<boolean> {
  const { status } = await relationWith(userId);
  return isAccepted ? status === 'connected' : status !== 'pending' && status !== 'connected';
}

/** After the user's own change of a relation: what else shows it, or what contacts share. */
export function relationChanged(userId?: number | string): void {
  invalidate('/feed', '/carousel/byFriends', '/carousel/networkMultiSearch', '/peopleNetwork/peopleSearch');
  if (userId !== undefined) invalidate(address`/user/${userId}`);
}

/** After a change that didn't come from the lists of contacts, which load anew too. */
export function invalidateContacts(userId?: number | string): void {
  invalidate('/social/v2/contacts');
  relationChanged(userId);
}
