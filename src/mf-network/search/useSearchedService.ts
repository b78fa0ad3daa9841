import type { SharingService } from '@/services/groups/catalogue';
import { useServicesForMarket } from '../data/catalogueHooks';
import { useSearch } from './useSearch';

/**
 * The service that is being searched for, by its tag or by a text that starts with its name. Undefined while
 * the services are loading. Only for `observer` components.
 */
export function useSearchedService(): SharingService | undefined {
  const { tags, q, marketCountry } = useSearch();
  const services = useServicesForMarket(marketCountry, { suspense: false }) ?? [];
  if (tags.length === 1) return services.find(({ tag }) => tag === tags[0]);
  const text = q.trim().toLowerCase();
  return services.find(({ name }) => name && text.startsWith(name.toLowerCase()));
}
