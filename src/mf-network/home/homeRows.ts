import { preload } from 'react-dom';
import { prefetch } from '@/kit/microFrontend/ScreenRow';
import { pictureUrl } from '@/kit/pictures/pictureUrl';
import { fetchBilling, fetchNetwork, fetchUms } from '@/services/fetchers';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import type { ApplicationSettings } from '@/services/records';
import { fetchHits } from '../data/fetchHits';
import { fetchLikes } from '../data/fetchLikes';
import { type RowQuery, rowPath } from '../rows/rowPath';
import { visibleCardCount } from '../rows/visibleCardCount';

const byTrust = { sortBy: ['admin.trust'], sortDirection: 'desc' } as const satisfies RowQuery;

export const homeRows = {
  byLikes: { ...byTrust, apiUrl: '/carousel/byServiceLikes' },
  byFriends: { ...byTrust, apiUrl: '/carousel/byFriends' },
  newest: { sortBy: ['createdAt'], sortDirection: 'desc' },
  byCategories: { ...byTrust, apiUrl: '/carousel/byCategories' },
} as const satisfies Record<string, RowQuery>;

const { byLikes, byFriends, newest } = homeRows;

/** Preloads the covers of the first visible cards: they are the page's largest content. */
async function preloadCovers(row: Promise<SharingPostHit[]>, settings: Promise<ApplicationSettings>) {
  const [posts, { mobileBandwidthSavings }] = await Promise.all([row, settings]);
  if (mobileBandwidthSavings) return;
  for (const { imagePath } of posts.slice(0, visibleCardCount())) {
    const cover = pictureUrl(imagePath);
    if (cover) preload(cover, { as: 'image' });
  }
}

export function prefetchHome() {
  const rows = [byLikes, byFriends, newest].map((row) => prefetch<SharingPostHit[]>(rowPath(row), fetchHits));
  const settings = prefetch<ApplicationSettings>('/getApplicationSettings', fetchUms);
  for (const { response } of rows) preloadCovers(response, settings.response).catch(() => undefined);
  return [
    ...rows,
    settings,
    prefetch('/carousel/getServices', fetchNetwork),
    prefetch('/getServicesLikes', fetchLikes),
    // The store features affect the displayed prices.
    prefetch('/store/getUserFeatures', fetchBilling),
  ];
}
