import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';
import { prefetch } from '@/kit/microFrontend/ScreenRow';
import { fetchBilling } from '@/services/fetchers';

/** Store for app features: catalogue, payment and past purchases. */
export const { bootstrap, mount, update, unmount } = createMicroFrontend({
  name: '@mivelo/mf-store',
  texts: {
    en: () => import('./texts/en'),
    es: () => import('./texts/es'),
    it: () => import('./texts/it'),
    pt: () => import('./texts/pt'),
  },
  screens: [
    {
      path: '/store/purchases',
      code: () => import('./purchases/PurchasesPage'),
      prefetches: async () => [prefetch('/store/getOrderActivities', fetchBilling)],
    },
    { path: '/store/:uuid/status', code: () => import('./order/OrderStatusPage') },
    { path: '/store/:service/payment/:plan', code: () => import('./payment/StorePaymentPage') },
    { path: '/store/:service', code: () => import('./catalog/StoreServicePage') },
    { path: '/store', code: () => import('./catalog/StoreCatalogPage') },
  ],
});
