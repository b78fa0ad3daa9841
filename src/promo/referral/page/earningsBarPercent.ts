import type { MoneyLike } from '@/lib/Money';

/** Up to this maximum, the bar grows linearly. */
const LINEAR_UP_TO = 100;

/**
 * Returns how much of its bar an amount fills, in per cent. For a high maximum the scale is logarithmic, so
 * that even the first small reward is visible.
 */
export function earningsBarPercent(amount: MoneyLike | undefined, { value: maximum }: MoneyLike): number {
  const value = Math.min(Math.max(amount?.value ?? 0, 0), maximum);
  if (value <= 0) return 0;
  if (maximum <= LINEAR_UP_TO) return (value / maximum) * 100;
  return Math.min((Math.log(0.1 * value + 1) / Math.log(0.1 * maximum)) * 100, 100);
}
