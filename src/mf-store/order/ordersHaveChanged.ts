import { makeStale } from '@/services/sharedData';

/** An order has ended, or isn't what the page took it for: what is for sale, what the user has, and what can pay are asked anew. */
export const ordersHaveChanged = (): void =>
  makeStale(
    '/store/getStoreCatalog',
    '/store/getUserFeatures',
    '/store/getOrderActivities',
    '/wallet/getWalletBalance',
    '/findCard',
  );
