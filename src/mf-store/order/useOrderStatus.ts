import { useEffect } from 'react';
import useSWR from 'swr';
import { fetchBilling } from '@/services/fetchers';
import { invalidateMoney } from '@/services/invalidateMoney';
import { PendingTransactions } from '@/services/pendingTransactions/PendingTransactions';
import {
  hasEnded,
  POLL_INTERVAL_MS,
  type Status,
  type StoreOrderStatus,
  statusPath,
} from './StoreOrderStatus';

/**
 * Status of an order. Polls it until the order has ended, unless `PendingTransactions` is already doing so.
 * Call this hook in an `observer`.
 */
export function useOrderStatus(uuid: string): { status: Status; order: StoreOrderStatus | undefined } {
  const isPending = PendingTransactions.all.some(({ name }) => name === uuid);
  const { data: order } = useSWR(isPending ? null : statusPath(uuid), fetchBilling<StoreOrderStatus>, {
    keepPreviousData: true,
    // Must be shorter than the polling interval, or SWR would skip requests.
    dedupingInterval: POLL_INTERVAL_MS / 2,
    refreshInterval: (latest) => (hasEnded(latest) ? 0 : POLL_INTERVAL_MS),
    onErrorRetry: (_failure, _key, _settings, revalidate, { retryCount }) =>
      void setTimeout(revalidate, POLL_INTERVAL_MS, { retryCount }),
  });
  const status = hasEnded(order) ? order.status : 'IN_PROCESS';

  useEffect(() => {
    if (status !== 'IN_PROCESS') invalidateMoney();
  }, [status]);

  return { status, order };
}
