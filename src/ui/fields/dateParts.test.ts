import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { daysOfMonth } from './dateParts';
import { months } from './months';

it.each([
  ['en', 'March'],
  ['it', 'Marzo'],
  ['ca', 'Marzo'],
  ['pt', 'Março'],
])('returns the month names in the language "%s"', async (language, march) => {
  await LanguageStore.init(language);
  expect(months()[2]).toEqual({ label: march, value: 3 });
});

it.each([
  [2, 2024, 29],
  [2, 2023, 28],
  [4, 2023, 30],
  [12, 2023, 31],
])('returns the days of month %i of %i, up to %i', (month, year, last) => {
  expect(daysOfMonth(month, year).at(-1)).toBe(last);
});
