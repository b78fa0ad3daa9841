import { MomentStore } from '@/i18n/MomentStore';

/** The whole numbers from the first to the last, both included. */
export const range = (from: number, to: number): number[] =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** In which somebody who is alive can be born. */
export const years: readonly number[] = range(1900, new Date().getFullYear());

/** The months in the language on screen, as the choices of a select field. */
export const months = (): { label: string; value: number }[] =>
  range(1, 12).map((value) => {
    const name = MomentStore.e(new Date(2000, value - 1)).format('MMMM');
    return { label: name.charAt(0).toUpperCase() + name.slice(1), value };
  });

const dayLists = new Map<string, number[]>();

/** The days of a month from 1 to 12, the same list each time. */
export function daysOfMonth(month: number, year: number): number[] {
  const key = `${year}-${month}`;
  const days = dayLists.get(key) ?? range(1, new Date(year, month, 0).getDate());
  dayLists.set(key, days);
  return days;
}
