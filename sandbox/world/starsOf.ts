import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';

/** Average rating; 0 if there is none. Criteria rated with 0 stars don't count. */
export function starsOf({ id }: Pick<Account, 'id'>): number {
  const stars = state.ownerRatings
    .filter(({ ownerId }) => ownerId === id)
    .flatMap(({ speed, kindness, communication }) => [speed, kindness, communication])
    .filter((rating) => rating > 0);
  return stars.length ? stars.reduce((sum, one) => sum + one, 0) / stars.length : 0;
}
