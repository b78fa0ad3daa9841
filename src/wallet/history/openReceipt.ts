import { address } from '@/lib/address';
import { regexTable } from '@/lib/regexTable';
import { isError } from '@/services/AppError';
import { billingClient } from '@/services/clients';
import { ToastStore } from '@/stores/ToastStore';
import { openOutside } from './openOutside';

/**
 * Opens a payment's receipt in a new window, or shows an error if there is none. Calls `goOn` as soon as this
 * is known.
 */
export async function openReceipt(
  transactionId: string | number,
  goOn?: (isThere: boolean) => void,
): Promise<void> {
  const page = openOutside();
  const place = await billingClient.get<string>(address`getUrlInvoice/${transactionId}`);
  const isThere = !isError(place) && regexTable.link.test(place);
  goOn?.(isThere);
  if (isThere) {
    page.show(place);
    return;
  }
  page.close();
  ToastStore.error('Receipt.open');
}
