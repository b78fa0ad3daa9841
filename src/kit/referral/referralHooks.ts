import useSWR, { type SWRConfiguration } from 'swr';
import { fetchRetention } from '@/services/fetchers';
import { isReferralOn } from '@/services/isReferralOn';
import { type ReferralInfo, readReferral } from '@/services/referral';
import { useConfigurations } from '../data/userHooks';
import { isRouteOpen } from '../page/openRoutes';

const MINUTES = 60_000;

/** Whether the operator lets people invite friends: nothing of the programme shows before that is known. */
export function useHasReferral(): boolean {
  const { data: configurations } = useConfigurations({ suspense: false });
  return isReferralOn(configurations) === true && isRouteOpen('/referral');
}

/** How many friends have earned the user something, of how many, and what one is worth. The screen waits for it. */
export const useReferralProgram = (settings?: SWRConfiguration<ReferralInfo>) =>
  useSWR<ReferralInfo>('/referral_promo/referralProgram', {
    fetcher: async (path: string) => readReferral(await fetchRetention<ReferralInfo | null>(path)),
    suspense: true,
    dedupingInterval: MINUTES / 2,
    refreshInterval: 5 * MINUTES,
    ...settings,
  }).data;
