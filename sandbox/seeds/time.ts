const DAY = 24 * 60 * 60 * 1000;

export const daysAgo = (days: number): string => new Date(Date.now() - days * DAY).toISOString();

export const inDays = (days: number): string => daysAgo(-days);
