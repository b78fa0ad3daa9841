import { openMicroFrontend } from '@/kit/microFrontend/testing/openMicroFrontend';
import * as mfStore from '..';
// They come by themselves, but then the first test would wait for their code.
import '@/kit/microFrontend/createParcel';
import '../catalog/StoreCatalogPage';
import '../catalog/StoreServicePage';
import '../order/OrderStatusPage';
import '../payment/StorePaymentPage';
import '../purchases/PurchasesPage';

export const openAt = (path: string) => openMicroFrontend(mfStore, path, { name: '@mivelo/mf-store' });
