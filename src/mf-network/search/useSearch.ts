import { useParameters } from '@/kit/hooks/useParameters';
import { GROUP_LISTS, PUBLIC_GROUP_LISTS } from '@/services/groups/groupLists';
import { useNetworkStore } from '../NetworkStore';
import { useIsPublic } from '../useIsPublic';
import { allowedValues, SORT_PROPS } from './searchOptions';

/**
 * Parameters of the search. All of them are in the URL, which makes reloads, back navigation and copied links
 * work. Only for `observer` components.
 */
export function useSearch() {
  const { text, list, setParameters } = useParameters();
  const { marketCountry } = useNetworkStore();
  const isPublic = useIsPublic();

  // The URL may contain any API path. Only lists of groups are allowed.
  const lists: readonly string[] = isPublic ? PUBLIC_GROUP_LISTS : GROUP_LISTS;
  const [searchPath = ''] = lists;
  const api = lists.includes(text('api')) ? text('api') : searchPath;

  const tags = list('tags');
  const categories = list('categories');
  const sortProps = allowedValues(list('props'), SORT_PROPS);
  return {
    /** API path of the displayed list. */
    api,
    q: text('q'),
    /** Tags of services. */
    tags,
    categories,
    props: sortProps.length > 0 ? sortProps : [SORT_PROPS[0]],
    direction: text('direction') === 'asc' ? 'asc' : 'desc',
    filters: list('filters'),
    /** Guests only see groups of their own country. */
    marketCountry: isPublic ? marketCountry : text('marketCountry'),
    /** False if the page lists all groups of a row, category or service. */
    isByText: api === searchPath && tags.length === 0 && categories.length === 0,
    setParameters,
  };
}
