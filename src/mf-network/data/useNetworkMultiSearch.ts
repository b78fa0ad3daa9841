import type { SWRResponse } from 'swr';
import { address } from '@/lib/address';
import type { NetworkMultiSearchResult } from './PersonHit';
import { useNetworkFetch } from './useNetworkFetch';

/** What fits a text, of everything that can be searched. */
export const useNetworkMultiSearch = (text: string): SWRResponse<NetworkMultiSearchResult> =>
  useNetworkFetch(address`/carousel/networkMultiSearch?q=${text}`, { suspense: false });
