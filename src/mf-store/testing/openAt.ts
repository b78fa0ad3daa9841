import { openMicroFrontend } from '@/kit/microFrontend/testing/openMicroFrontend';
import { setTransactionHandlers } from '@/services/pendingTransactions/transactionHandlers';
import * as mfStore from '..';
import routes from '../routes';
// Preloads lazy-loaded code, so that the first test doesn't have to wait for it.
import '@/kit/microFrontend/createParcel';
import '../catalog/StoreCatalogPage';
import '../catalog/StoreServicePage';
import '../order/OrderStatusPage';
import '../payment/StorePaymentPage';
import '../purchases/PurchasesPage';

export function openAt(path: string) {
  setTransactionHandlers(routes.transactions);
  return openMicroFrontend(mfStore, path, { name: '@mivelo/mf-store' });
}
