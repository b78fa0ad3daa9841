import { range } from '@/lib/range';

const dayLists = new Map<string, number[]>();

/** Returns the days of a month (1 to 12). Cached, so that the same month returns the same array. */
export function daysOfMonth(month: number, year: number): number[] {
  const key = `${year}-${month}`;
  const days = dayLists.get(key) ?? range(1, new Date(year, month, 0).getDate());
  dayLists.set(key, days);
  return days;
}
