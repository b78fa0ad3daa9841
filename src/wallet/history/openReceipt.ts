import { address } from '@/lib/address';
import { regexTable } from '@/lib/regexTable';
import { isError } from '@/services/AppError';
import { billingClient } from '@/services/clients';

/** Opens the receipt of a payment in a window of its own. False when there is none to be had. */
export async function openReceipt(transactionId: string | number): Promise<boolean> {
  const place = await billingClient.get<string>(address`getUrlInvoice/${transactionId}`);
  if (isError(place) || !regexTable.link.test(place)) return false;
  window.open(place, '_blank', 'noopener');
  return true;
}
