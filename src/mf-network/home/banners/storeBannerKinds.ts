import { isRouteOpen } from '@/kit/page/openRoutes';

/** Banners of the store: one for each of its three features, and two for the whole store. */
const storeBannerKinds = [
  'NO_FEE',
  'AUTO_PAYOUT_FEATURE',
  'DEDICATED_SUPPORT',
  'MV_STORE',
  'PREMIUM',
] as const;

export type StoreBannerKind = (typeof storeBannerKinds)[number];

const isForAll = (kind: StoreBannerKind) => kind === 'MV_STORE' || kind === 'PREMIUM';

export const storeRoute = (kind: StoreBannerKind): string => (isForAll(kind) ? '/store' : `/store/${kind}`);

/** Number of banners for the whole store. `missingKinds` always includes them. */
const GENERAL_BANNER_COUNT = 2;

const missingKinds = (owned: readonly string[]): StoreBannerKind[] =>
  storeBannerKinds.filter((kind) => !owned.includes(kind));

/** Banners that apply to the user. None if the user owns all features. */
export function kindsToShow(owned: readonly string[]): StoreBannerKind[] {
  const missing = missingKinds(owned);
  return missing.length > GENERAL_BANNER_COUNT ? missing.filter((kind) => isRouteOpen(storeRoute(kind))) : [];
}
