import { useLastValue } from '@/kit/hooks/useLastValue';
import type { PendingTransaction } from '@/services/pendingTransactions/PendingTransaction';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';

/** Pending orders. Call this hook and those below in an `observer`. */
export const useOpenOrders = (): PendingTransaction[] => PendingTransactions.inProgress('order');

export const useOpenOrder = (tag = ''): PendingTransaction | undefined =>
  useOpenOrders().find(({ matter }) => matter === tag);

/**
 * Id of the feature's pending order. Stays the same after the order has ended, so that the page can redirect
 * to its status.
 */
export const usePlacedOrderId = (tag: string | undefined): string | undefined =>
  useLastValue(useOpenOrder(tag)?.name);
