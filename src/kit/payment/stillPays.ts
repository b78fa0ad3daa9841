import { centsOf, inCents } from '@/lib/Money';
import { fetchFinancial } from '@/services/fetchers';
import type { SavedCard, WalletBalance } from '@/services/records';
import { faceOf } from '@/services/saveCard';
import { makeStale } from '@/services/sharedData';

/** What pays, as the page shows it. */
export type PaymentMeans = { type: 'CARD'; card: SavedCard } | { type: 'WALLET'; balance: number };

/** Tells one that pays from others. */
export const nameOf = (means: PaymentMeans): string =>
  means.type === 'CARD' ? faceOf(means.card) : means.type;

/**
 * Asks anew, right before money moves, whether what the page shows is what pays. Otherwise the page shows the new card or
 * balance from now on. Raises without an answer.
 */
export async function stillPays(means: PaymentMeans): Promise<boolean> {
  if (means.type === 'CARD') {
    const card = await fetchFinancial<SavedCard | null>('/findCard');
    if (faceOf(card) === faceOf(means.card)) return true;
    makeStale('/findCard');
    return false;
  }
  const { availableBalance } = await fetchFinancial<WalletBalance>('/wallet/getWalletBalance');
  if (centsOf(availableBalance) === inCents({ value: means.balance })) return true;
  makeStale('/wallet/getWalletBalance');
  return false;
}
