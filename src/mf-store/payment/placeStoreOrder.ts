import type { MvCard } from '@/kit/payment/MvCard';
import { fetchBilling } from '@/services/fetchers';
import { withIdempotencyId } from '@/services/idempotency';
import type { Offer } from '../catalog/CatalogPage';
import type { StorePlan } from '../catalog/StoreCatalog';

const LENGTH = 21;
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';

/** The store wants short ids. Each of the 64 letters has six bits. */
const drawOrderId = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(LENGTH)), (byte) => ALPHABET[byte & 63]).join('');

export type PaymentMeans = Parameters<Parameters<typeof MvCard>[0]['onSelect']>[0];

interface Wanted {
  offer: Pick<Offer, 'name' | 'id'>;
  tag: string;
  plan: StorePlan;
  paymentSource: 'CARD' | 'WALLET';
}

/**
 * Orders a plan and gives the order's id. While nobody knows whether an attempt went through, the next one repeats it,
 * whatever pays: the feature is paid once.
 */
export function placeStoreOrder({ offer, tag, plan, paymentSource }: Wanted): Promise<string> {
  const { id: _, ...orderPlan } = plan;
  const attempt = { purpose: 'store-order', asked: { tag, period: plan.period }, draw: drawOrderId };
  return withIdempotencyId(attempt, (uuid) => {
    const order = {
      name: offer.name,
      catalogId: offer.id,
      uuid,
      paymentSource,
      items: [{ tag, orderPlan }],
    };
    return fetchBilling<string>('/store/buy', { method: 'POST', body: JSON.stringify(order) });
  });
}
