const REST_MS = 2000;
const SIGNS = ['pointermove', 'pointerdown', 'keydown', 'scroll'];
const PRESSABLE = ':is(a, button, input, label, select, textarea, [role=button], [role=tab]):hover';

/** Fingers hover above nothing: there the last thing that was pressed counts as hovered. */
const isAimed = () => matchMedia('(hover: hover)').matches && document.querySelector(PRESSABLE) !== null;

/** Calls back once nobody has moved, pressed or typed anything for a while, nor rests on what can be pressed. Gives the way to stop. */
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
