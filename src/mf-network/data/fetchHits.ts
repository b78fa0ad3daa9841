import type { Fetcher } from '@/services/createFetch';
import { fetchNetwork } from '@/services/fetchers';
import { readHits } from '@/services/groups/readHits';

/** The groups of a row, as far as they can be shown. */
export const fetchHits = (async (path) => readHits(await fetchNetwork(path))) as Fetcher;
