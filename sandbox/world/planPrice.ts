import type { Plan } from '../seeds/catalogue.ts';

/**
 * What a whole subscription costs a month, in cents that may be broken; null where its owner says it. Everybody who
 * shares it pays the same, the owner too.
 */
export function wholePrice({ price, totalSlots, duration }: Plan): number | null {
  if (price === null) return null;
  return (price * (totalSlots + 1)) / (duration === 'ANNUAL' ? 12 : 1);
}
