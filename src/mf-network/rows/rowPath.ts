import { withQueryParams } from '../data/withQueryParams';

/** What a row of groups asks for. */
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

/** The path by which a row asks, and under which its answer is kept. */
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
