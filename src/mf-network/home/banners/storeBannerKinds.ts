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

const isForWholeStore = (kind: StoreBannerKind) => kind === 'MV_STORE' || kind === 'PREMIUM';

export const storeRoute = (kind: StoreBannerKind): string =>
  isForWholeStore(kind) ? '/store' : `/store/${kind}`;

/** Number of banners for the whole store. `missingKinds` always includes them. */
const GENERAL_BANNER_COUNT = 2;

const missingKinds = (ownedFeatures: readonly string[]): StoreBannerKind[] =>
  storeBannerKinds.filter((kind) => !ownedFeatures.includes(kind));

/** Banners that apply to the user. None if the user owns all features. */
export function kindsToShow(ownedFeatures: readonly string[]): StoreBannerKind[] {
  const kinds = missingKinds(ownedFeatures);
  return kinds.length > GENERAL_BANNER_COUNT ? kinds.filter((kind) => isRouteOpen(storeRoute(kind))) : [];
}
