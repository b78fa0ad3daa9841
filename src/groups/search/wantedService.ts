import type { SharingService } from '@/services/groups/catalogue';
import type { FeedPost } from '@/services/groups/Group';
import { FeedStore } from '../FeedStore';

/** With so many groups to join nobody needs another one. */
const ENOUGH = 10;

/** What people look for, though there may be no service of that name. */
export type WantedService = Pick<SharingService, 'id' | 'name'> & { tag?: string };

/** What whoever has searched could create a group of, as there are few. */
export function wantedService(query: string, found: readonly FeedPost[]): WantedService | undefined {
  const words = query.trim().toUpperCase();
  if (!words || found.length >= ENOUGH) return undefined;
  const service = FeedStore.services.find(({ name }) => name.toUpperCase().includes(words));
  return service ?? { id: 1, name: found[0]?.details.title || query };
}

/** The same on the page of a service, by its groups with a free slot. */
export const isServiceWanted = (): boolean => {
  const { pageZeroSize, currentService } = FeedStore;
  const isFew = pageZeroSize !== undefined && pageZeroSize < ENOUGH;
  return isFew && currentService.canCreate === true;
};
