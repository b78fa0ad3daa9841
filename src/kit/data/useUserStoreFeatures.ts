import useSWR, { type SWRConfiguration, type SWRResponse } from 'swr';
import { fetchBilling } from '@/services/fetchers';
import type { StoreFeature } from '@/services/records';

/** What the user has bought in the feature store; nothing while switched off. */
export function useUserStoreFeatures(
  settings?: SWRConfiguration<StoreFeature[]>,
  isOn = true,
): SWRResponse<StoreFeature[]> {
  return useSWR<StoreFeature[]>(isOn && '/store/getUserFeatures', {
    fetcher: fetchBilling,
    suspense: true,
    dedupingInterval: 8000,
    revalidateOnMount: true,
    ...settings,
  });
}
