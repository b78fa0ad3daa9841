import { useEffect } from 'react';
import { useLastShown } from '@/kit/hooks/useLastShown';
import type { Movement } from '@/services/movements/Movement';
import { Movements } from '@/services/movements/Movements';
import { ordersHaveChanged } from './ordersHaveChanged';

/** The orders that are on their way. For an `observer`, like all below. */
export function useOpenOrders(): Movement[] {
  const orders = Movements.onTheirWay('order');
  const ids = orders.map(({ id }) => id).join();
  // Another tab may be the one that hears of an end: what the page was told before counts no more.
  useEffect(() => (ids ? ordersHaveChanged : undefined), [ids]);
  return orders;
}

/** The order of a feature that is on its way. */
export const useOpenOrder = (tag = ''): Movement | undefined =>
  useOpenOrders().find(({ matter }) => matter === tag);

/** The store's name for it, also once it has ended, for the page that leads there. */
export const usePlacedOrder = (tag: string | undefined): string | undefined =>
  useLastShown(useOpenOrder(tag)?.name);
