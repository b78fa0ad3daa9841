import type { SavedCard } from '@/services/records';
import { cardKey } from '@/services/saveCard';

export type PaymentMethod = { type: 'CARD'; card: SavedCard } | { type: 'WALLET'; balance: number };

/** Identifies a payment method, for comparisons. */
export const paymentMethodKey = (method: PaymentMethod): string =>
  method.type === 'CARD' ? cardKey(method.card) : method.type;
