import { useEffect, useState } from 'react';
import { startLongTimer } from '@/lib/longTimer';

/** Returns the timestamp of an expiry. A date without a time lasts until the end of that day. */
export function expiryTime(expiry: string | number | null | undefined): number | undefined {
  if (!expiry) return undefined;
  const isDateOnly = /^\d{4}-\d\d-\d\d$/.test(String(expiry));
  const end = new Date(isDateOnly ? `${expiry}T23:59:59` : expiry).getTime();
  return Number.isNaN(end) ? undefined : end;
}

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** Remaining hours, minutes and seconds, updated every second. Stops at zero. */
export function useCountdown(end: number): [hours: string, minutes: string, seconds: string] {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  const secondsLeft = Math.max(0, Math.floor((end - now) / 1000));
  return [
    twoDigits(Math.floor(secondsLeft / 3600)),
    twoDigits(Math.floor(secondsLeft / 60) % 60),
    twoDigits(secondsLeft % 60),
  ];
}

/** Whether `end` has passed. Re-renders at that moment; always false without an `end`. */
export function useIsExpired(end: number | undefined): boolean {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (end === undefined) return undefined;
    // Timers can fire slightly early.
    return startLongTimer(() => setNow(Math.max(Date.now(), end)), end - Date.now());
  }, [end]);
  return end !== undefined && end <= now;
}
