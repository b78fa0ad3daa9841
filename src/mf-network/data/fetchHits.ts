import type { Fetcher } from '@/services/createFetch';
import { fetchNetwork } from '@/services/fetchers';
import { readHits } from '@/services/groups/readHits';

/** Fetches groups and omits those that can't be displayed. */
export const fetchHits = (async (path) => readHits(await fetchNetwork(path))) as Fetcher;
