import type { SavedCard } from '@/services/records';
import { faceOf } from '@/services/saveCard';

/** What pays, as the page shows it. */
export type PaymentMeans = { type: 'CARD'; card: SavedCard } | { type: 'WALLET'; balance: number };

/** Tells one that pays from others. */
export const nameOf = (means: PaymentMeans): string =>
  means.type === 'CARD' ? faceOf(means.card) : means.type;
