const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;
const YEAR = 365.2425 * DAY;

const units = [
  ['year', YEAR],
  ['month', YEAR / 12],
  ['week', 7 * DAY],
  ['day', DAY],
  ['hour', DAY / 24],
  ['minute', 60 * SECOND],
  ['second', SECOND],
] as const;

export type TimeUnit = (typeof units)[number][0];

const absoluteFormat = new Intl.DateTimeFormat('en-GB', {
  day: '2-digit',
  month: '2-digit',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
});

/**
 * Formats the elapsed time in its largest unit: "3 hours ago". If that unit is larger than `largestUnit`,
 * returns date and time instead.
 */
export function formatTimeAgo(time: number, language: string, largestUnit: TimeUnit = 'year'): string {
  const elapsed = Date.now() - time;
  const unitIndex = units.findIndex(([, length]) => elapsed >= length);
  const [unit, length] = units[unitIndex] ?? [];
  // `elapsed` can be negative, because the clocks of the device and the service may differ.
  if (!unit || !length) return new Intl.RelativeTimeFormat(language, { numeric: 'auto' }).format(0, 'second');
  if (unitIndex < units.findIndex(([name]) => name === largestUnit))
    return absoluteFormat.format(time).replace(',', '');
  return new Intl.RelativeTimeFormat(language).format(-Math.floor(elapsed / length), unit);
}
