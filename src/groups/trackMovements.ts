import { isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { FeedStore } from './FeedStore';
import { SearchStore } from './SearchStore';

type Source = 'SERVICE_CARD' | 'SEARCH_BAR' | 'ON_BOARDING';

export function getServiceIdsFromSource(source: Source): (number | undefined)[] {
  if (source === 'SERVICE_CARD') return [FeedStore.serviceByTag(FeedStore.serviceTag).id];
  if (source === 'SEARCH_BAR')
    return [...new Set(SearchStore.posts.data.map(({ details }) => details.serviceId))];
  return FeedStore.services.map(({ id }) => id);
}

/** Offered to features: reports which groups were shown to the user. */
export async function trackMovements(sourceInfo: Source, postsCard: unknown): Promise<boolean> {
  const movements = {
    sourceInfo,
    postsCard,
    serviceIds: getServiceIdsFromSource(sourceInfo),
    searchInfo: SearchStore.query,
  };
  return !isError(await networkClient.post('userTracker/trackUserMovements', movements));
}
