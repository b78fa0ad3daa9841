import { daysOfMonth } from './dateParts';

export interface Birthday {
  day: number;
  month: number;
  year: number;
}

/** From it on people may have an account. */
export const LEGAL_AGE = 18;

/** Where a form starts: the youngest who may have an account. */
export const firstBirthday = (): Birthday => ({
  day: 1,
  month: 1,
  year: new Date().getFullYear() - LEGAL_AGE,
});

/** The 31st doesn't go along into a month that has none. */
export const inMonth = (birthday: Birthday): Birthday => ({
  ...birthday,
  day: Math.min(birthday.day, daysOfMonth(birthday.month, birthday.year).length),
});

/** A birthday as the services give it; where they know none, where a form starts. */
export function readBirthday(text: string | undefined): Birthday {
  const [year, month, day] = text?.split('-').map(Number) ?? [];
  return year && month && day ? { day, month, year } : firstBirthday();
}

/** As the services want it: "YYYY-MM-DD". */
export const birthdayText = ({ day, month, year }: Birthday): string =>
  [year, String(month).padStart(2, '0'), String(day).padStart(2, '0')].join('-');
