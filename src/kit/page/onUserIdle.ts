const REST_MS = 2000;
const SIGNS = ['pointermove', 'pointerdown', 'keydown', 'scroll'];
const PRESSABLE = ':is(a, button, input, label, select, textarea, [role=button], [role=tab]):hover';

/**
 * Whether the mouse is over a clickable element. Touch screens are excluded, as the last tapped element keeps
 * `:hover` there.
 */
const isAimed = () => matchMedia('(hover: hover)').matches && document.querySelector(PRESSABLE) !== null;

/**
 * Calls back once the user has been idle for a while and the mouse isn't over a clickable element. Returns a
 * function that cancels it.
 */
export function onUserIdle(tell: () => void): () => void {
  const end = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const stop = () => {
    clearTimeout(timer);
    end.abort();
  };
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (isAimed()) return wait();
      stop();
      tell();
    }, REST_MS);
  };
  for (const sign of SIGNS)
    window.addEventListener(sign, wait, { capture: true, passive: true, signal: end.signal });
  wait();
  return stop;
}
