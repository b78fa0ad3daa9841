import type { SavedCard } from '@/services/records';
import { faceOf } from '@/services/saveCard';

export type PaymentMeans = { type: 'CARD'; card: SavedCard } | { type: 'WALLET'; balance: number };

/** Identifies a payment method, for comparisons. */
export const nameOf = (means: PaymentMeans): string =>
  means.type === 'CARD' ? faceOf(means.card) : means.type;
