import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';

/** The average of the stars that members gave; 0 while there are none. */
export function starsOf({ id }: Pick<Account, 'id'>): number {
  const stars = state.ownerRatings
    .filter(({ ownerId }) => ownerId === id)
    .map(({ speed, kindness, communication }) => (speed + kindness + communication) / 3);
  return stars.length ? stars.reduce((sum, one) => sum + one, 0) / stars.length : 0;
}
