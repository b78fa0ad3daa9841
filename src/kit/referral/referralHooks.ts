import useSWR, { type SWRConfiguration } from 'swr';
import { fetchRetention } from '@/services/fetchers';
import { isReferralOn } from '@/services/isReferralOn';
import { type ReferralInfo, readReferral } from '@/services/referral';
import { useConfigurations } from '../data/userHooks';
import { isRouteOpen } from '../page/openRoutes';

const MINUTE_MS = 60_000;

/** Whether the referral programme is enabled. False until the settings have loaded. */
export function useHasReferral(): boolean {
  const { data: configurations } = useConfigurations({ suspense: false });
  return isReferralOn(configurations) === true && isRouteOpen('/referral');
}

/** The user's referrals and rewards. Suspends while loading. */
export const useReferralProgram = (settings?: SWRConfiguration<ReferralInfo>) =>
  useSWR<ReferralInfo>('/referral_promo/referralProgram', {
    fetcher: async (path: string) => readReferral(await fetchRetention<ReferralInfo | null>(path)),
    suspense: true,
    dedupingInterval: MINUTE_MS / 2,
    refreshInterval: 5 * MINUTE_MS,
    ...settings,
  }).data;
