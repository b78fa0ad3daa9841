/**
 * Whole minutes since somebody was last here, for the texts that end in "last-access-value_interval"; -1, which none of them
 * holds, where nobody knows. The clock of a phone may be behind: that is now.
 */
export function minutesSince(time: string | undefined): number {
  const since = Date.now() - Date.parse(time ?? '');
  return Number.isNaN(since) ? -1 : Math.max(0, Math.floor(since / 60_000));
}
