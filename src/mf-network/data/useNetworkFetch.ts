import useSWR, { type SWRConfiguration, type SWRResponse } from 'swr';
import { fetchNetwork } from '@/services/fetchers';

/** Screens show again what they have heard; they ask anew when they open, not whenever the window comes to the front. */
const calm = {
  revalidateOnMount: true,
  revalidateOnFocus: false,
  revalidateOnReconnect: false,
  dedupingInterval: 8000,
} satisfies SWRConfiguration;

/** What the network service says at a path; without a path there is no request. The screen waits, unless told otherwise. */
export const useNetworkFetch = <Data>(
  path: string | null | undefined,
  settings?: SWRConfiguration<Data>,
): SWRResponse<Data> =>
  useSWR<Data>(path || null, { ...calm, fetcher: fetchNetwork, suspense: true, ...settings });
