import type { Fetcher } from '@/services/createFetch';
import { fetchUms } from '@/services/fetchers';

/**
 * Tags of the services that the user likes. They only affect the order, so errors result in an empty list.
 */
export const fetchLikes = ((path) => fetchUms(path).catch(() => [])) as Fetcher;
