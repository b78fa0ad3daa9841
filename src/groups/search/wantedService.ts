import { hasPlace } from '@/kit/page/places';
import type { FeedPost } from '@/services/groups/Group';
import type { Wanted } from '../card/PostCardCreateGroup';
import { FeedStore } from '../FeedStore';

/** With so many groups to join nobody needs another one. */
const ENOUGH = 10;

/** Of what whoever has searched could create a group, as there are few. */
export function wantedService(query: string, found: readonly FeedPost[]): Wanted | undefined {
  const words = query.trim().toUpperCase();
  if (!words || found.length >= ENOUGH || !hasPlace('/create')) return undefined;
  const service = FeedStore.services.find(({ name }) => name.toUpperCase().includes(words));
  if (service) return service.canCreate ? service : undefined;
  return { id: 1, name: found[0]?.details.title || query.trim() };
}

/** The same on the page of a service, by its groups with a free slot. */
export const isServiceWanted = (): boolean => {
  const { pageZeroSize, currentService } = FeedStore;
  const isFew = pageZeroSize !== undefined && pageZeroSize < ENOUGH;
  return isFew && currentService.canCreate === true && hasPlace('/create');
};
