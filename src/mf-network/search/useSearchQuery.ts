import { useEffect, useState } from 'react';
import { withQueryParams } from '../data/withQueryParams';
import { useSearch } from './useSearch';

const DEBOUNCE_MS = 800;

interface Overrides {
  api?: string;
  filters: readonly string[];
  /** Omits services, categories and the sort field, which don't apply to people. */
  isForPeople?: boolean;
}

/**
 * API path for the search parameters. For groups, changes of filters and order are debounced. Other changes
 * apply immediately, since the text is already debounced while typing. Only for `observer` components.
 */
export function useSearchQuery({ api, filters, isForPeople = false }: Overrides): string {
  const search = useSearch();
  const { q, marketCountry, direction } = search;
  const props = isForPeople ? [] : search.props;
  const tags = isForPeople ? [] : search.tags;
  const categories = isForPeople ? [] : search.categories;
  const path = api ?? search.api;

  const query = withQueryParams(path, {
    q: q.trim(),
    marketCountry,
    filters,
    props,
    tags,
    categories,
    direction,
  });
  // The part of the query whose changes aren't debounced.
  const subject = isForPeople
    ? query
    : withQueryParams(path, { q: q.trim(), marketCountry, tags, categories });

  const [debounced, setDebounced] = useState({ query, subject });
  if (debounced.subject !== subject) setDebounced({ query, subject });
  useEffect(() => {
    const timer = setTimeout(() => setDebounced({ query, subject }), DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, [query, subject]);
  return debounced.subject === subject ? debounced.query : query;
}
