import { regexTable } from '@/lib/regexTable';
import { urlPath } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { billingClient } from '@/services/clients';
import { ToastStore } from '@/stores/ToastStore';
import { openExternalPage } from './openExternalPage';

/**
 * Opens a payment's receipt in a new window, or shows an error if there is none. Calls `onResult` as soon as
 * this is known.
 */
export async function openReceipt(
  transactionId: string | number,
  onResult?: (isAvailable: boolean) => void,
): Promise<void> {
  const receiptWindow = openExternalPage();
  const url = await billingClient.get<string>(urlPath`getUrlInvoice/${transactionId}`);
  const isAvailable = !isError(url) && regexTable.link.test(url);
  onResult?.(isAvailable);
  if (isAvailable) {
    receiptWindow.show(url);
    return;
  }
  receiptWindow.close();
  ToastStore.error('Receipt.open');
}
