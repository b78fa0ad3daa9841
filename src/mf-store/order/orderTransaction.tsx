import type { ReactNode } from 'react';
import { reasonsOf } from '@/services/failureText';
import { fetchBilling } from '@/services/fetchers';
import { recordFunnelStep } from '@/services/funnel';
import { NOT_FOUND, type TransactionHandler } from '@/services/pendingTransactions/PendingTransaction';
import type { StoreFeature } from '@/services/records';
import type { StorePlan } from '../catalog/StoreCatalog';
import { OrderNews, SeePurchases } from './OrderNews';
import { hasEnded, orderStatusRoute, type StoreOrderStatus, statusPath } from './StoreOrderStatus';

/** Request body of an order, without its id. */
export interface StoreOrder {
  /** Name of the catalogue. */
  name: string;
  catalogId: number | string;
  paymentSource: 'CARD' | 'WALLET';
  items: readonly { tag: string; orderPlan: Omit<StorePlan, 'id'> }[];
}

export interface OrderNotification {
  variant: 'success' | 'error';
  message: ReactNode;
  /** Label of the button that opens the purchases. */
  label?: ReactNode;
}

const ID_LENGTH = 21;
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';

/** The store requires short ids. `& 63` selects one of the 64 characters. */
const createOrderId = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(ID_LENGTH)), (byte) => ALPHABET[byte & 63]).join('');

const ALREADY_ORDERED_CODES = ['ORDER_IN_PROCESS', 'FEATURE_ALREADY_ACTIVE'];

/**
 * Whether the user has the feature. Used if the response to the order was lost, since the order's status
 * can't be fetched then.
 */
async function isOwned(tag: string): Promise<boolean> {
  const features = await fetchBilling<StoreFeature[]>('/store/getUserFeatures');
  return features.some((feature) => feature.tag === tag);
}

/**
 * Handler for store orders. `announce` shows a notification on any page. The `matter` of an order is the tag
 * of the feature, so that a feature can't be ordered twice at the same time.
 */
export const orderTransaction = (
  announce: (notification: OrderNotification) => void,
): TransactionHandler<StoreOrder> => ({
  kind: 'order',
  createId: createOrderId,

  async send({ id: uuid, details: { name, catalogId, ...order } }) {
    const body = JSON.stringify({ name, catalogId, uuid, ...order });
    const orderId = await fetchBilling<string>('/store/buy', { method: 'POST', body });
    void recordFunnelStep('payment_successful');
    return orderId;
  },

  async fetchState({ name, matter }) {
    if (!name) return (await isOwned(matter)) ? { isDone: true } : 'waits';
    const order = await fetchBilling<StoreOrderStatus>(statusPath(name));
    if (order.status === 'INVALID') return NOT_FOUND;
    return hasEnded(order) ? { isDone: order.status === 'SUCCESS', reason: order } : undefined;
  },

  isTaken: (reason) => reasonsOf(reason).some((one) => ALREADY_ORDERED_CODES.includes(one)),

  notify({ matter: tag, name }, result, isEarlier) {
    const isOther = result.isDone && isEarlier;
    // The order's own page already shows the result. Only results of an earlier order need a notification
    // there.
    if (!isOther && name && window.location.pathname.endsWith(orderStatusRoute(name))) return;
    announce({
      variant: result.isDone ? 'success' : 'error',
      message: <OrderNews tag={tag} result={result} isOther={isOther} />,
      label: result.isDone && <SeePurchases />,
    });
  },
});
