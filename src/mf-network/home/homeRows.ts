import { preload } from 'react-dom';
import { askEarly } from '@/kit/microFrontend/ScreenRow';
import { pictureAddress } from '@/kit/pictures/pictureAddress';
import { fetchBilling, fetchNetwork, fetchUms } from '@/services/fetchers';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import type { ApplicationSettings } from '@/services/records';
import { fetchHits } from '../data/fetchHits';
import { fetchLikes } from '../data/fetchLikes';
import { cardsInSight } from '../rows/cardsInSight';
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

/** The groups' pictures are the largest thing that the home opens with, so they don't wait for its code. */
async function fetchCovers(row: Promise<SharingPostHit[]>, settings: Promise<ApplicationSettings>) {
  const [posts, { mobileBandwidthSavings }] = await Promise.all([row, settings]);
  if (mobileBandwidthSavings) return;
  for (const { imagePath } of posts.slice(0, cardsInSight())) {
    const cover = pictureAddress(imagePath);
    if (cover) preload(cover, { as: 'image' });
  }
}

/** What the home opens with. */
export function askForHome() {
  const rows = [byLikes, byFriends, newest].map((row) => askEarly<SharingPostHit[]>(rowPath(row), fetchHits));
  const settings = askEarly<ApplicationSettings>('/getApplicationSettings', fetchUms);
  for (const { answer } of rows) fetchCovers(answer, settings.answer).catch(() => undefined);
  return [
    ...rows,
    settings,
    askEarly('/carousel/getServices', fetchNetwork),
    askEarly('/getServicesLikes', fetchLikes),
    // Without a fee the cards have other prices.
    askEarly('/store/getUserFeatures', fetchBilling),
  ];
}
