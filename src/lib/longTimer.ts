/**
 * Interval at which the remaining time is checked against the clock. Needed because `setTimeout` pauses while
 * the device sleeps, and fires at once if the delay exceeds 24.8 days.
 */
const CHECK_INTERVAL_MS = 60_000;

/** Like `setTimeout`, but for delays of any length. Returns a function that cancels the timer. */
export function startLongTimer(callback: () => void, ms: number): () => void {
  const endTime = Date.now() + ms;
  let timer: ReturnType<typeof setTimeout>;
  const schedule = () => {
    const msLeft = Math.max(endTime - Date.now(), 0);
    timer = setTimeout(msLeft > CHECK_INTERVAL_MS ? schedule : callback, Math.min(msLeft, CHECK_INTERVAL_MS));
  };
  schedule();
  return () => clearTimeout(timer);
}
