import type { SWRResponse } from 'swr';
import { urlPath } from '@/lib/urls';
import { fetchNetwork } from '@/services/fetchers';
import { type NetworkMultiSearchResult, readResults } from './PersonHit';
import { useNetworkFetch } from './useNetworkFetch';

export const useNetworkMultiSearch = (text: string): SWRResponse<NetworkMultiSearchResult> =>
  useNetworkFetch(urlPath`/carousel/networkMultiSearch?q=${text}`, {
    suspense: false,
    fetcher: async (path: string) => readResults(await fetchNetwork(path)),
  });
