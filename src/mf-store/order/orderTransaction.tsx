import type { ReactNode } from 'react';
import { reasonsOf } from '@/services/failureText';
import { fetchBilling } from '@/services/fetchers';
import { recordFunnelStep } from '@/services/funnel';
import { NOT_FOUND, type TransactionHandler } from '@/services/pendingTransactions/PendingTransaction';
import type { StoreFeature } from '@/services/records';
import type { StorePlan } from '../catalog/StoreCatalog';
import { OrderNews, SeePurchases } from './OrderNews';
import { hasEnded, orderStatusRoute, type StoreOrderStatus, statusPath } from './StoreOrderStatus';

/** What is ordered, as the store wants to hear it. The feature is the matter: it is on its way once at a time. */
export interface StoreOrder {
  /** Of the catalogue. */
  name: string;
  catalogId: number | string;
  paymentSource: 'CARD' | 'WALLET';
  items: readonly { tag: string; orderPlan: Omit<StorePlan, 'id'> }[];
}

export interface News {
  variant: 'success' | 'error';
  message: ReactNode;
  /** What the press is called that leads to what was bought. */
  label?: ReactNode;
}

const LENGTH = 21;
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';

/** The store wants short ids. Each of the 64 letters has six bits. */
const drawId = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(LENGTH)), (byte) => ALPHABET[byte & 63]).join('');

const TAKEN = ['ORDER_IN_PROCESS', 'FEATURE_ALREADY_ACTIVE'];

/** An order whose answer got lost has no name to ask by: what the user has tells whether it was paid. */
async function isOwned(tag: string): Promise<boolean> {
  const features = await fetchBilling<StoreFeature[]>('/store/getUserFeatures');
  return features.some((feature) => feature.tag === tag);
}

/** The way of an order. `announce` shows news above whatever page is open. */
export const orderTransaction = (announce: (news: News) => void): TransactionHandler<StoreOrder> => ({
  kind: 'order',
  createId: drawId,

  async send({ id: uuid, details: { name, catalogId, ...order } }) {
    const body = JSON.stringify({ name, catalogId, uuid, ...order });
    const placed = await fetchBilling<string>('/store/buy', { method: 'POST', body });
    void recordFunnelStep('payment_successful');
    return placed;
  },

  async fetchState({ name, matter }) {
    if (!name) return (await isOwned(matter)) ? { isDone: true } : 'waits';
    const order = await fetchBilling<StoreOrderStatus>(statusPath(name));
    if (order.status === 'INVALID') return NOT_FOUND;
    return hasEnded(order) ? { isDone: order.status === 'SUCCESS', reason: order } : undefined;
  },

  isTaken: (reason) => reasonsOf(reason).some((one) => TAKEN.includes(one)),

  notify({ matter: tag, name }, ending, isEarlier) {
    const isOther = ending.isDone && isEarlier;
    // Its own page shows it by itself, though not that another plan or another card was pressed last.
    if (!isOther && name && window.location.pathname.endsWith(orderStatusRoute(name))) return;
    announce({
      variant: ending.isDone ? 'success' : 'error',
      message: <OrderNews tag={tag} ending={ending} isOther={isOther} />,
      label: ending.isDone && <SeePurchases />,
    });
  },
});
