import useSWR, { type SWRConfiguration, type SWRResponse } from 'swr';
import { fetchBilling } from '@/services/fetchers';
import type { StoreFeature } from '@/services/records';

/** What the user has bought in the feature store. */
export function useUserStoreFeatures(
  settings?: SWRConfiguration<StoreFeature[]>,
): SWRResponse<StoreFeature[]> {
  return useSWR<StoreFeature[]>('/store/getUserFeatures', {
    fetcher: fetchBilling,
    suspense: true,
    dedupingInterval: 8000,
    revalidateOnMount: true,
    ...settings,
  });
}
