import type { useTexts } from '../useTexts';

interface Duration {
  count: number;
  unit: 'month' | 'year';
}

const durations: Record<string, Duration> = {
  MONTHLY: { count: 1, unit: 'month' },
  TWO_MONTH: { count: 2, unit: 'month' },
  THREE_MONTH: { count: 3, unit: 'month' },
  SIX_MONTH: { count: 6, unit: 'month' },
  ANNUAL: { count: 1, unit: 'year' },
};

/** Returns undefined for all other periods of the catalogue, as those plans have no end. */
export const planPeriodDuration = (period: string): Duration | undefined =>
  Object.hasOwn(durations, period) ? durations[period] : undefined;

/** "6 months", or "forever". */
export function planPeriodLabel(period: string, t: ReturnType<typeof useTexts>['t']): string {
  const duration = planPeriodDuration(period);
  if (!duration) return t('Periods.forever');
  const { count, unit } = duration;
  return t(`Periods.${unit}${count > 1 ? 's' : ''}`, { duration: count });
}

const monthsOf = (period: string): number => {
  const { count, unit } = planPeriodDuration(period) ?? { count: Number.POSITIVE_INFINITY, unit: 'month' };
  return unit === 'year' ? 12 * count : count;
};

/**
 * Sorts plans by length. Plans without an end come last. Their difference, Infinity - Infinity, would be NaN.
 */
export const byPeriod = (one: { period: string }, other: { period: string }): number =>
  monthsOf(one.period) === monthsOf(other.period) ? 0 : monthsOf(one.period) - monthsOf(other.period);
