/** Browsers fire a timer of more than 24.8 days at once. */
const LONGEST_MS = 2 ** 31 - 1;

/** Calls back after any time, however far ahead. Gives the way to cancel. */
export function startLongTimer(callback: () => void, ms: number): () => void {
  const due = Date.now() + ms;
  let timer: ReturnType<typeof setTimeout>;
  const arm = () => {
    const left = due - Date.now();
    timer = setTimeout(left > LONGEST_MS ? arm : callback, Math.min(Math.max(left, 0), LONGEST_MS));
  };
  arm();
  return () => clearTimeout(timer);
}
