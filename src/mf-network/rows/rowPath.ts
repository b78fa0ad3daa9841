import { withQueryParams } from '../data/withQueryParams';

export interface RowQuery {
  apiUrl?: string;
  q?: string;
  marketCountry?: string;
  servicesTag?: readonly string[];
  servicesCategory?: readonly string[];
  filterBy?: readonly string[];
  sortBy?: readonly string[];
  sortDirection?: 'asc' | 'desc';
  size?: number;
}

/** API path of a row. Also the cache key of its response. */
export const rowPath = ({ apiUrl = '/carousel/search', size = 8, ...query }: RowQuery): string =>
  withQueryParams(apiUrl, {
    q: query.q,
    marketCountry: query.marketCountry,
    tags: query.servicesTag,
    categories: query.servicesCategory,
    filters: query.filterBy,
    props: query.sortBy,
    direction: query.sortDirection,
    size,
  });
