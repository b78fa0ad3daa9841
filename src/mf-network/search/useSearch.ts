import { useParameters } from '@/kit/hooks/useParameters';
import { GROUP_LISTS, PUBLIC_GROUP_LISTS } from '@/services/groups/groupLists';
import { useNetworkStore } from '../NetworkStore';
import { useIsPublic } from '../useIsPublic';
import { allowedValues, SORT_PROPS } from './searchOptions';

/**
 * What is searched for. All of it stands in the address, so that a reload, the way back and a copied link show the same. For
 * observers.
 */
export function useSearch() {
  const { text, list, setParameters } = useParameters();
  const { marketCountry } = useNetworkStore();
  const isPublic = useIsPublic();

  // An address can name any path: only lists of groups are asked.
  const lists: readonly string[] = isPublic ? PUBLIC_GROUP_LISTS : GROUP_LISTS;
  const [search = ''] = lists;
  const api = lists.includes(text('api')) ? text('api') : search;

  const tags = list('tags');
  const categories = list('categories');
  const props = allowedValues(list('props'), SORT_PROPS);
  return {
    /** The path of the list whose groups are shown. */
    api,
    q: text('q'),
    /** Of services. */
    tags,
    categories,
    props: props.length > 0 ? props : [SORT_PROPS[0]],
    direction: text('direction') === 'asc' ? 'asc' : 'desc',
    filters: list('filters'),
    /** Guests see the groups of the country that they are in. */
    marketCountry: isPublic ? marketCountry : text('marketCountry'),
    /** Otherwise it shows all of a row, a category or a service. */
    isByText: api === search && tags.length === 0 && categories.length === 0,
    setParameters,
  };
}
