import { categoryRows } from '../rows/categoryRows';
import { useServiceName } from '../useServiceName';
import { useSearch } from './useSearch';
import { useSearchedService } from './useSearchedService';
import { useSearchTexts } from './useSearchTexts';

/** What the search shows: a service, all of a row of the home, or what was found by text. For observers. */
export function useSearchTitle(): string {
  const { t } = useSearchTexts();
  const nameOf = useServiceName();
  const { api, tags, categories } = useSearch();
  const service = useSearchedService();
  if (tags.length === 1 && service) return nameOf(service.name);

  const row = categoryRows.find((one) => one.categories[0] === categories[0]);
  if (row) return t(row.title);
  if (api === '/carousel/byFriends') return t('carousel-byFriends');
  if (api === '/carousel/byServiceLikes') return t('carousel-byServiceLikes');
  return t('search-default-title');
}
