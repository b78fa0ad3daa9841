import type { MoneyLike } from '@/lib/Money';

/** Up to such a maximum a bar grows evenly. */
const EVEN_UP_TO = 100;

/**
 * How much of its bar an amount fills. Of a high maximum the first friend earns hardly anything: there small amounts get more
 * room, so that everybody sees that it has begun.
 */
export function earningsBarPercent(amount: MoneyLike | undefined, { value: maximum }: MoneyLike): number {
  const value = Math.min(Math.max(amount?.value ?? 0, 0), maximum);
  if (value <= 0) return 0;
  if (maximum <= EVEN_UP_TO) return (value / maximum) * 100;
  return Math.min((Math.log(0.1 * value + 1) / Math.log(0.1 * maximum)) * 100, 100);
}
