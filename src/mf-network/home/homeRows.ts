import { fetchBilling, fetchNetwork, fetchUms } from '@/services/fetchers';
import { fetchLikes } from '../data/fetchLikes';
import { type RowQuestion, rowPath } from '../rows/rowPath';

const byTrust = { sortBy: ['admin.trust'], sortDirection: 'desc' } as const satisfies RowQuestion;

/** What the rows of the home ask for. */
export const homeRows = {
  byLikes: { ...byTrust, apiUrl: '/carousel/byServiceLikes' },
  byFriends: { ...byTrust, apiUrl: '/carousel/byFriends' },
  newest: { sortBy: ['createdAt'], sortDirection: 'desc' },
  byCategories: { ...byTrust, apiUrl: '/carousel/byCategories' },
} as const satisfies Record<string, RowQuestion>;

const { byLikes, byFriends, newest } = homeRows;

/** What the home opens with. */
export const homeQuestions = [
  ...[byLikes, byFriends, newest].map((row) => ({ path: () => rowPath(row), fetcher: fetchNetwork })),
  { path: () => '/carousel/getServices', fetcher: fetchNetwork },
  { path: () => '/getServicesLikes', fetcher: fetchLikes },
  { path: () => '/getApplicationSettings', fetcher: fetchUms },
  // Without a fee the cards have other prices.
  { path: () => '/store/getUserFeatures', fetcher: fetchBilling },
];
