/** In milliseconds. */
export const MINUTE = 60 * 1000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const daysAgo = (days: number): string => new Date(Date.now() - days * DAY).toISOString();

export const inDays = (days: number): string => daysAgo(-days);
