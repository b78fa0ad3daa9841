import { inTime } from '@/lib/inTime';
import { isError } from '../AppError';
import { networkClient } from '../clients';

/** Whether a group takes no requests now; undefined when there was no answer. */
export async function isGroupHidden(postId: number): Promise<boolean | undefined> {
  const isHidden = await inTime(networkClient.post<boolean>('checkIfPosMustBeHidden', postId));
  return isError(isHidden) ? undefined : isHidden;
}
