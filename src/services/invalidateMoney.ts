import { invalidate } from './sharedCache';

/** What shows money, can pay or can be paid for: after money has moved, or may have, all of it is asked anew. */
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
