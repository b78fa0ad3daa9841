import useSWR from 'swr';
import { withQuery } from '@/lib/address';
import { fetchRetention } from '@/services/fetchers';

/** A promotion as it stands for the user. */
export interface UserPromo {
  activable?: boolean;
  /** The tags of the services that it is for. */
  details?: { serviceGroupTag?: Record<string, string> | string[] };
}

const MINUTES = 60_000;

/** The path that asks how a promotion stands for the user. */
export const userPromoPath = (tag: string): string => withQuery('/promo/get_user_promo', { promo_tag: tag });

/** Nothing without a promotion, or until the service has answered. */
export const useUserPromo = (tag: string): UserPromo | undefined =>
  useSWR<UserPromo>(tag && userPromoPath(tag), {
    fetcher: fetchRetention,
    suspense: false,
    dedupingInterval: MINUTES / 2,
    refreshInterval: 5 * MINUTES,
  }).data;
