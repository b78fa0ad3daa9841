import { hasPlace } from '@/kit/page/places';
import type { SharingService } from '@/services/groups/catalogue';
import type { FeedPost } from '@/services/groups/Group';
import { FeedStore } from '../FeedStore';

/** With so many groups to join nobody needs another one. */
const ENOUGH = 10;

interface Wanted {
  /** The one that was searched for. Groups have names of their own: those stand for none. */
  service: SharingService | undefined;
}

/** Whether whoever has searched could create a group, as there are few, and of what. */
export function wantedGroup(query: string, found: readonly FeedPost[]): Wanted | undefined {
  const words = query.trim().toUpperCase();
  if (!words || found.length >= ENOUGH || !hasPlace('/create')) return undefined;
  const service = FeedStore.services.find(({ name }) => name.toUpperCase().includes(words));
  return !service || service.canCreate ? { service } : undefined;
}

/** The same on the page of a service, by its groups with a free slot. */
export const isServiceWanted = (): boolean => {
  const { pageZeroSize, currentService } = FeedStore;
  const isFew = pageZeroSize !== undefined && pageZeroSize < ENOUGH;
  return isFew && currentService.canCreate === true && hasPlace('/create');
};
