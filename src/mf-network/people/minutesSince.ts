/**
 * Whole minutes since the last access, as the count for the texts "…last-access-value_interval". Returns -1
 * if the time is unknown, and 0 for future times, as the device's clock may be slow.
 */
export function minutesSince(time: string | undefined): number {
  const since = Date.now() - Date.parse(time ?? '');
  return Number.isNaN(since) ? -1 : Math.max(0, Math.floor(since / 60_000));
}
