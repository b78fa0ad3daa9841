import { useLastValue } from '@/kit/hooks/useLastValue';
import type { PendingTransaction } from '@/services/pendingTransactions/PendingTransaction';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';

/** The orders that are on their way. For an `observer`, like all below. */
export const useOpenOrders = (): PendingTransaction[] => PendingTransactions.inProgress('order');

/** The order of a feature that is on its way. */
export const useOpenOrder = (tag = ''): PendingTransaction | undefined =>
  useOpenOrders().find(({ matter }) => matter === tag);

/** The store's name for it, also once it has ended, for the page that leads there. */
export const usePlacedOrder = (tag: string | undefined): string | undefined =>
  useLastValue(useOpenOrder(tag)?.name);
