import useSWR, { type SWRConfiguration, type SWRResponse } from 'swr';
import { fetchNetwork } from '@/services/fetchers';

/** Reloads cached data on mount, but not when the window is focused. */
const defaultOptions = {
  revalidateOnMount: true,
  revalidateOnFocus: false,
  revalidateOnReconnect: false,
  dedupingInterval: 8000,
} satisfies SWRConfiguration;

/** Loads data from the network service. Suspends by default. Sends no request without a path. */
export const useNetworkFetch = <Data>(
  path: string | null | undefined,
  settings?: SWRConfiguration<Data>,
): SWRResponse<Data> =>
  useSWR<Data>(path || null, { ...defaultOptions, fetcher: fetchNetwork, suspense: true, ...settings });
