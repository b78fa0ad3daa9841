import type { Account } from '../seeds/accounts.ts';
import { state } from '../state.ts';

/** The average of the stars that members gave; 0 while there are none. A question without stars has no answer. */
export function starsOf({ id }: Pick<Account, 'id'>): number {
  const stars = state.ownerRatings
    .filter(({ ownerId }) => ownerId === id)
    .flatMap(({ speed, kindness, communication }) => [speed, kindness, communication])
    .filter((answer) => answer > 0);
  return stars.length ? stars.reduce((sum, one) => sum + one, 0) / stars.length : 0;
}
