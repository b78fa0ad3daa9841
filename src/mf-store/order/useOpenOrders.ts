import { useLastShown } from '@/kit/hooks/useLastShown';
import type { Movement } from '@/services/movements/Movement';
import { Movements } from '@/services/movements/Movements';

/** The orders that are on their way. For an `observer`, like all below. */
export const useOpenOrders = (): Movement[] => Movements.onTheirWay('order');

/** The order of a feature that is on its way. */
export const useOpenOrder = (tag = ''): Movement | undefined =>
  useOpenOrders().find(({ matter }) => matter === tag);

/** The store's name for it, also once it has ended, for the page that leads there. */
export const usePlacedOrder = (tag: string | undefined): string | undefined =>
  useLastShown(useOpenOrder(tag)?.name);
