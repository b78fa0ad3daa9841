import { useEffect } from 'react';
import useSWR from 'swr';
import { fetchBilling } from '@/services/fetchers';
import { invalidateMoney } from '@/services/invalidateMoney';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import { hasEnded, PAUSE_MS, type Status, type StoreOrderStatus, statusPath } from './StoreOrderStatus';

/**
 * Follows an order until it ends. What the app has on its way is asked about there; the page asks once that is over, and about
 * orders of another device. A question that isn't answered says nothing of the order: the next one goes on. For an `observer`.
 */
export function useOrderStatus(uuid: string): { status: Status; order: StoreOrderStatus | undefined } {
  const isOnWay = PendingTransactions.all.some(({ name }) => name === uuid);
  const { data: order } = useSWR(isOnWay ? null : statusPath(uuid), fetchBilling<StoreOrderStatus>, {
    keepPreviousData: true,
    // Somebody is waiting in front of it: an answer counts for no longer than until the next question.
    dedupingInterval: PAUSE_MS / 2,
    refreshInterval: (latest) => (hasEnded(latest) ? 0 : PAUSE_MS),
    onErrorRetry: (_failure, _key, _settings, ask, { retryCount }) =>
      void setTimeout(ask, PAUSE_MS, { retryCount }),
  });
  const status = hasEnded(order) ? order.status : 'IN_PROCESS';

  useEffect(() => {
    if (status !== 'IN_PROCESS') invalidateMoney();
  }, [status]);

  return { status, order };
}
