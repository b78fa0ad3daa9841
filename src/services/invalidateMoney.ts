import { invalidate } from './sharedCache';

/** Reloads everything that depends on the user's money, after it has moved or may have moved. */
export const invalidateMoney = (): void =>
  invalidate(
    '/wallet/getWalletBalance',
    '/wallet/getWalletHistory',
    '/getSavings',
    '/getUserPromos',
    '/findCard',
    'payout-info',
    '/store/getStoreCatalog',
    '/store/getUserFeatures',
    '/store/getOrderActivities',
  );
