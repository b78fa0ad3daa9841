import type { SharingService } from '@/services/groups/catalogue';
import type { FeedPost } from '@/services/groups/Group';
import { FeedStore } from '../FeedStore';

const ENOUGH_GROUPS = 10;

/** Service that users search for. Has no tag if it isn't in the catalogue. */
export type SuggestedService = Pick<SharingService, 'id' | 'name'> & { tag?: string };

/**
 * Returns a service for which the user could create a group, or undefined if the query is empty or enough
 * groups were found.
 */
export function suggestedService(query: string, results: readonly FeedPost[]): SuggestedService | undefined {
  const text = query.trim().toUpperCase();
  if (!text || results.length >= ENOUGH_GROUPS) return undefined;
  const service = FeedStore.services.find(({ name }) => name.toUpperCase().includes(text));
  // The id only determines the number of searches that the card mentions.
  return service ?? { id: 1, name: results[0]?.details.title || query };
}

export const isServiceSuggested = (): boolean => {
  const { pageZeroSize, currentService } = FeedStore;
  const hasFewGroups = pageZeroSize !== undefined && pageZeroSize < ENOUGH_GROUPS;
  return hasFewGroups && currentService.canCreate === true;
};
