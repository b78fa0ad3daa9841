import { useEffect, useRef } from 'react';
import useSWR from 'swr';
import { fetchBilling } from '@/services/fetchers';
import { followUnseen } from './followUnseen';
import { ordersHaveChanged } from './ordersHaveChanged';
import { hasEnded, PAUSE_MS, type Status, type StoreOrderStatus, statusPath } from './StoreOrderStatus';

/** Follows an order until it ends. A question that isn't answered says nothing of it: the next one goes on. */
export function useOrderStatus(uuid: string): { status: Status; order: StoreOrderStatus | undefined } {
  const { data: order } = useSWR(statusPath(uuid), fetchBilling<StoreOrderStatus>, {
    // Somebody is waiting in front of it: an answer counts for no longer than until the next question.
    dedupingInterval: PAUSE_MS / 2,
    refreshInterval: (latest) => (hasEnded(latest) ? 0 : PAUSE_MS),
    onErrorRetry: (_failure, _key, _settings, ask, { retryCount }) =>
      void setTimeout(ask, PAUSE_MS, { retryCount }),
  });
  const status = hasEnded(order) ? order.status : 'IN_PROCESS';

  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = status === 'IN_PROCESS';
    if (!isOpen.current) ordersHaveChanged();
  }, [status]);
  useEffect(
    () => () => {
      if (isOpen.current) void followUnseen(uuid);
    },
    [uuid],
  );

  return { status, order };
}
