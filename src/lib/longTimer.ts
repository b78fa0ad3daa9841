/** Timers stand still while the device sleeps, and one of more than 24.8 days fires at once: the clock decides. */
const LONGEST_STEP_MS = 60_000;

/** Calls back after any time, however far ahead. Gives the way to cancel. */
export function startLongTimer(callback: () => void, ms: number): () => void {
  const due = Date.now() + ms;
  let timer: ReturnType<typeof setTimeout>;
  const arm = () => {
    const left = Math.max(due - Date.now(), 0);
    timer = setTimeout(left > LONGEST_STEP_MS ? arm : callback, Math.min(left, LONGEST_STEP_MS));
  };
  arm();
  return () => clearTimeout(timer);
}
