import type { Plan } from '../seeds/catalogue.ts';

/**
 * Monthly price of the whole subscription in cents, not rounded; null if the owner sets the price. The owner
 * pays the same share as each member.
 */
export function subscriptionPrice({ price, totalSlots, duration }: Plan): number | null {
  if (price === null) return null;
  return (price * (totalSlots + 1)) / (duration === 'ANNUAL' ? 12 : 1);
}
