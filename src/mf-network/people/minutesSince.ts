/**
 * Whole minutes since the last access, as the count for the texts "…last-access-value_interval". Returns -1
 * if the time is unknown, and 0 for future times, as the device's clock may be slow.
 */
export function minutesSince(time: string | undefined): number {
  const elapsedMs = Date.now() - Date.parse(time ?? '');
  return Number.isNaN(elapsedMs) ? -1 : Math.max(0, Math.floor(elapsedMs / 60_000));
}
