import useSWR, { type SWRConfiguration, type SWRResponse } from 'swr';
import { fetchBilling } from '@/services/fetchers';
import type { StoreFeature } from '@/services/records';

/** Features that the user has bought in the store. Sends no request unless `isOn`. */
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
