import { useEffect } from 'react';
import useSWR from 'swr';
import { fetchBilling } from '@/services/fetchers';
import { invalidateMoney } from '@/services/invalidateMoney';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import { hasEnded, PAUSE_MS, type Status, type StoreOrderStatus, statusPath } from './StoreOrderStatus';

/**
 * Polls the status of an order until it has ended. While `PendingTransactions` has the order, it does the
 * polling, and this hook only fetches the final status. Orders from other devices are polled here. Failed
 * requests are retried. Call this hook in an `observer`.
 */
export function useOrderStatus(uuid: string): { status: Status; order: StoreOrderStatus | undefined } {
  const isOnWay = PendingTransactions.all.some(({ name }) => name === uuid);
  const { data: order } = useSWR(isOnWay ? null : statusPath(uuid), fetchBilling<StoreOrderStatus>, {
    keepPreviousData: true,
    // Must be shorter than the polling interval, or SWR would skip requests.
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
