import useSWR from 'swr';
import { withQuery } from '@/lib/urls';
import { fetchRetention } from '@/services/fetchers';

export interface UserPromo {
  activable?: boolean;
  /** Tags of the services that the promotion applies to. */
  details?: { serviceGroupTag?: Record<string, string> | string[] };
}

const MINUTE_MS = 60_000;

export const userPromoPath = (tag: string): string => withQuery('/promo/get_user_promo', { promo_tag: tag });

/** `data` is undefined without a tag and until loaded. */
export const useUserPromo = (tag: string) =>
  useSWR<UserPromo | null>(tag && userPromoPath(tag), {
    fetcher: fetchRetention,
    suspense: false,
    dedupingInterval: MINUTE_MS / 2,
    refreshInterval: 5 * MINUTE_MS,
  });
