import { range } from '@/lib/range';

const dayLists = new Map<string, number[]>();

/** The days of a month from 1 to 12, the same list each time. */
export function daysOfMonth(month: number, year: number): number[] {
  const key = `${year}-${month}`;
  const days = dayLists.get(key) ?? range(1, new Date(year, month, 0).getDate());
  dayLists.set(key, days);
  return days;
}
