import { categoryRows } from '../rows/categoryRows';
import { useServiceName } from '../useServiceName';
import { useSearch } from './useSearch';
import { useSearchedService } from './useSearchedService';
import { useSearchTexts } from './useSearchTexts';

/**
 * Title of the search page: a service, a row of the home page, or the default one. Only for `observer`
 * components.
 */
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
