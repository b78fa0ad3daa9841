import { openMicroFrontend } from '@/kit/microFrontend/testing/openMicroFrontend';
import { setTransactionHandlers } from '@/services/pendingTransactions/transactionHandlers';
import * as mfStore from '..';
import routes from '../routes';
// They come by themselves, but then the first test would wait for their code.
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
