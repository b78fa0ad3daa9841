import { confirmChange } from './confirmChange';
import { fetchUms } from './fetchers';
import { fetchRelation } from './relations';

interface RelationRequest {
  friendId: number;
  relation: string;
  /** Name of the page that sends the request. */
  source: string;
}

/** Whether the user has sent a contact request to another user. If both have sent one, they are contacts. */
export async function hasSentRequest(userId: number): Promise<boolean> {
  const { status, sentBy } = await fetchRelation(userId);
  return status === 'connected' || (status === 'pending' && sentBy !== userId);
}

export async function sendRelationRequest(request: RelationRequest): Promise<void> {
  const body = JSON.stringify(request);
  await confirmChange(fetchUms('/social/sendRelationRequest', { method: 'POST', body }), () =>
    hasSentRequest(request.friendId),
  );
}
