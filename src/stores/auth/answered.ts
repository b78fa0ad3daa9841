import { inTime } from '@/lib/inTime';
import { ErrorValue } from '@/services/AppError';

const LONGEST_WAIT_MS = 30_000;

/** For a request that keeps a button busy: a service that stays silent has failed, and the person can try again. */
export async function answered<Reply>(request: Promise<Reply | ErrorValue>): Promise<Reply | ErrorValue> {
  const answer = await inTime(
    request.then((reply) => ({ reply })),
    LONGEST_WAIT_MS,
  );
  return answer ? answer.reply : new ErrorValue({ code: 'ECONNABORTED' });
}
