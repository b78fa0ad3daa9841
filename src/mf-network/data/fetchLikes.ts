import type { Fetcher } from '@/services/createFetch';
import { fetchUms } from '@/services/fetchers';

/** The tags of the services that the user likes. They only sort: without an answer there are none. */
export const fetchLikes = ((path) => fetchUms(path).catch(() => [])) as Fetcher;
