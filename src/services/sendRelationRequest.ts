import { confirmChange } from './confirmChange';
import { fetchUms } from './fetchers';
import { relationWith } from './relations';

interface RelationRequest {
  friendId: number;
  /** What the two are to each other, such as "FRIEND". */
  relation: string;
  /** The page on which it was asked. */
  source: string;
}

/** Whether somebody has been asked by the user. Two who ask each other are contacts at once. */
export async function isAsked(userId: number): Promise<boolean> {
  const { status, sentBy } = await relationWith(userId);
  return status === 'connected' || (status === 'pending' && sentBy !== userId);
}

/** Asks somebody to become a contact. Raises why it didn't work. */
export async function sendRelationRequest(request: RelationRequest): Promise<void> {
  const body = JSON.stringify(request);
  await confirmChange(fetchUms('/social/sendRelationRequest', { method: 'POST', body }), () =>
    isAsked(request.friendId),
  );
}
