import { LanguageStore } from '@/i18n/LanguageStore';

const spanish = [
  'Enero',
  'Febrero',
  'Marzo',
  'Abril',
  'Mayo',
  'Junio',
  'Julio',
  'Agosto',
  'Septiembre',
  'Octubre',
  'Noviembre',
  'Diciembre',
];

/** January first. A language that isn't here reads English. */
export const monthNames: Readonly<Record<string, readonly string[]>> = {
  it: [
    'Gennaio',
    'Febbraio',
    'Marzo',
    'Aprile',
    'Maggio',
    'Giugno',
    'Luglio',
    'Agosto',
    'Settembre',
    'Ottobre',
    'Novembre',
    'Dicembre',
  ],
  en: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  es: spanish,
  ca: spanish,
};

/** The whole numbers from the first to the last, both included. */
export const range = (from: number, to: number): number[] =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** In which somebody who is alive can be born. */
export const years: readonly number[] = range(1900, new Date().getFullYear());

const browserLanguages: Readonly<Record<string, string>> = {
  'it-IT': 'it',
  'en-EN': 'en',
  'en-US': 'en',
  'en-GB': 'en',
  'es-ES': 'es',
};

/** The language of the app, or before its texts are there that of the browser. */
export const currentLanguage = (browserLanguage = navigator.language): string =>
  LanguageStore.l?.toLowerCase() || (browserLanguages[browserLanguage] ?? 'en');

/** The months in the language on screen, as the choices of a select field. */
export const months = (): { label: string; value: number }[] =>
  (monthNames[currentLanguage()] ?? monthNames.en ?? []).map((label, index) => ({ label, value: index + 1 }));

const dayLists = new Map<string, number[]>();

/** The days of a month from 1 to 12, the same list each time. */
export function daysOfMonth(month: number, year: number): number[] {
  const key = `${year}-${month}`;
  const days = dayLists.get(key) ?? range(1, new Date(year, month, 0).getDate());
  dayLists.set(key, days);
  return days;
}
