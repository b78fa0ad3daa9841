import type { SharingService } from '@/services/groups/catalogue';
import { useServicesForMarket } from '../data/catalogueHooks';
import { useSearch } from './useSearch';

/**
 * The service that a search is about: the one that it names by its tag, or one whose name begins the text. Until the
 * services are known there is none. For observers.
 */
export function useSearchedService(): SharingService | undefined {
  const { tags, q, marketCountry } = useSearch();
  const services = useServicesForMarket(marketCountry, { suspense: false }) ?? [];
  if (tags.length === 1) return services.find(({ tag }) => tag === tags[0]);
  const text = q.trim().toLowerCase();
  return services.find(({ name }) => name && text.startsWith(name.toLowerCase()));
}
