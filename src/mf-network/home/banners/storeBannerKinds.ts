import { isRouteOpen } from '@/kit/page/openRoutes';

/** What the store can be advertised with: its three features, and two banners for all of it. */
const storeBannerKinds = [
  'NO_FEE',
  'AUTO_PAYOUT_FEATURE',
  'DEDICATED_SUPPORT',
  'MV_STORE',
  'PREMIUM',
] as const;

export type StoreBannerKind = (typeof storeBannerKinds)[number];

const isForAll = (kind: StoreBannerKind) => kind === 'MV_STORE' || kind === 'PREMIUM';

export const storePlace = (kind: StoreBannerKind): string => (isForAll(kind) ? '/store' : `/store/${kind}`);

/** Who owns all features needs no banner of the store. */
const ENOUGH_OWNED = 2;

/** What the user doesn't own yet. */
const missingKinds = (owned: readonly string[]): StoreBannerKind[] =>
  storeBannerKinds.filter((kind) => !owned.includes(kind));

/** The kinds that can be shown to somebody; none where there is nothing left to sell. */
export function kindsToShow(owned: readonly string[]): StoreBannerKind[] {
  const missing = missingKinds(owned);
  return missing.length > ENOUGH_OWNED ? missing.filter((kind) => isRouteOpen(storePlace(kind))) : [];
}
