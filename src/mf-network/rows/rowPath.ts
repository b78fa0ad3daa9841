import { withQueryParams } from '../data/withQueryParams';

/** Query parameters of a row of groups. */
export interface RowQuestion {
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
export const rowPath = ({ apiUrl = '/carousel/search', size = 8, ...question }: RowQuestion): string =>
  withQueryParams(apiUrl, {
    q: question.q,
    marketCountry: question.marketCountry,
    tags: question.servicesTag,
    categories: question.servicesCategory,
    filters: question.filterBy,
    props: question.sortBy,
    direction: question.sortDirection,
    size,
  });
