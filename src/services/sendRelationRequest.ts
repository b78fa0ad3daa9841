import { address } from '@/lib/address';
import { fetchUms } from './fetchers';
import { settle } from './settle';
import { makeStale } from './sharedData';

interface RelationRequest {
  friendId: number;
  /** What the two are to each other, such as "FRIEND". */
  relation: string;
  /** The page on which it was asked. */
  source: string;
}

interface Relation {
  relation?: { status?: string | null } | null;
}

const isAsked = async (id: number): Promise<boolean> => {
  const { relation } = await fetchUms<Relation>(address`/user/${id}`);
  return /^pending$/i.test(relation?.status ?? '');
};

/** Asks somebody to become a contact. Raises why it didn't work. */
export async function sendRelationRequest(request: RelationRequest): Promise<void> {
  const body = JSON.stringify(request);
  await settle(fetchUms('/social/sendRelationRequest', { method: 'POST', body }), () =>
    isAsked(request.friendId),
  );
  makeStale('/social/v2/contacts');
}
