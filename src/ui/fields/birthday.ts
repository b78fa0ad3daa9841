import { daysOfMonth } from './dateParts';

export interface Birthday {
  day: number;
  month: number;
  year: number;
}

export const LEGAL_AGE = 18;

/** Initial value of a birthday field: 1 January, `LEGAL_AGE` years ago. */
export const firstBirthday = (): Birthday => ({
  day: 1,
  month: 1,
  year: new Date().getFullYear() - LEGAL_AGE,
});

/** Limits the day to the length of the month. */
export const clampDay = (birthday: Birthday): Birthday => ({
  ...birthday,
  day: Math.min(birthday.day, daysOfMonth(birthday.month, birthday.year).length),
});

/** Parses "YYYY-MM-DD". Returns the initial value if there is no valid date. */
export function parseBirthday(text: string | undefined): Birthday {
  const [year, month, day] = text?.split('-').map(Number) ?? [];
  return year && month && day ? { day, month, year } : firstBirthday();
}

/**
 * Formats a birthday as "YYYY-MM-DD". Returns an empty text if a part is missing: password managers clear a
 * select when they fill in a value that it doesn't offer, such as "07".
 */
export const birthdayText = ({ day, month, year }: Birthday): string =>
  day && month && year ? [year, String(month).padStart(2, '0'), String(day).padStart(2, '0')].join('-') : '';
