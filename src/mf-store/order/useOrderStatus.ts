import { useEffect } from 'react';
import useSWR from 'swr';
import { address } from '@/lib/address';
import type { MoneyLike } from '@/lib/Money';
import { fetchBilling } from '@/services/fetchers';
import { ordersHaveChanged } from './ordersHaveChanged';

const PAUSE_MS = 2000;

type Status = 'IN_PROCESS' | 'SUCCESS' | 'FAILED' | 'INVALID';

export interface StoreOrderStatus {
  status: Status;
  /** The feature. */
  name: string;
  price?: MoneyLike;
  expiredAt?: string | null;
  /** The payment provider's reasons for a refusal. */
  errorsCode?: string[] | null;
  errorMessage?: string | null;
}

const ends: readonly string[] = ['SUCCESS', 'FAILED', 'INVALID'] satisfies Status[];

/** Follows an order until it ends. A question that isn't answered says nothing of it: the next one goes on. */
export function useOrderStatus(uuid: string): { status: Status; order: StoreOrderStatus | undefined } {
  const { data: order } = useSWR(
    address`/store/checkOrderStatus?uuid=${uuid}`,
    fetchBilling<StoreOrderStatus>,
    {
      // Somebody is waiting in front of it: an answer counts for no longer than until the next question.
      dedupingInterval: PAUSE_MS / 2,
      refreshInterval: (latest) => (latest && ends.includes(latest.status) ? 0 : PAUSE_MS),
      onErrorRetry: (_failure, _key, _settings, ask, { retryCount }) =>
        void setTimeout(ask, PAUSE_MS, { retryCount }),
    },
  );
  const status = order && ends.includes(order.status) ? order.status : 'IN_PROCESS';

  useEffect(() => {
    if (status !== 'IN_PROCESS') ordersHaveChanged();
  }, [status]);

  return { status, order };
}
