import { address } from '@/lib/address';
import { toResult } from '@/services/AppError';
import { fetchRetention } from '@/services/fetchers';
import type { Referral } from './AttributionRecord';

/** Whether a referral of the invite-a-friend programme names a real user. Without an answer it doesn't count. */
export async function isReferrerValid({ tag, channel, referrer_id }: Referral): Promise<boolean> {
  if (tag !== 'viral_loop' || !channel || !referrer_id) return false;
  // The fetcher gives up after a while: the reading of the link waits for this answer.
  const path = address`/referral_promo/isReferrerIdValid/${referrer_id}`;
  const [, answer] = await toResult(fetchRetention<unknown>(path, null, { noToken: true }));
  return answer === true;
}
