/**
 * Interval at which the remaining time is checked against the clock. Needed because `setTimeout` pauses while
 * the device sleeps, and fires at once if the delay exceeds 24.8 days.
 */
const CHECK_INTERVAL_MS = 60_000;

/** Like `setTimeout`, but for delays of any length. Returns a function that cancels the timer. */
export function startLongTimer(callback: () => void, ms: number): () => void {
  const due = Date.now() + ms;
  let timer: ReturnType<typeof setTimeout>;
  const schedule = () => {
    const left = Math.max(due - Date.now(), 0);
    timer = setTimeout(left > CHECK_INTERVAL_MS ? schedule : callback, Math.min(left, CHECK_INTERVAL_MS));
  };
  schedule();
  return () => clearTimeout(timer);
}
