import { urlPath } from '@/lib/urls';
import { retentionClient } from '@/services/clients';
import type { Referral } from './AttributionRecord';

/**
 * Whether a referral of the invite-a-friend programme names an existing user. Returns false if the request
 * fails.
 */
export async function isReferrerValid({ tag, channel, referrer_id }: Referral): Promise<boolean> {
  if (tag !== 'viral_loop' || !channel || !referrer_id) return false;
  const path = urlPath`/referral_promo/isReferrerIdValid/${referrer_id}`;
  return (await retentionClient.get(path, null)) === true;
}
