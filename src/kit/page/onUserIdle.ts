const IDLE_MS = 2000;
const ACTIVITY_EVENTS = ['pointermove', 'pointerdown', 'keydown', 'scroll'];
const HOVERED_CONTROL = ':is(a, button, input, label, select, textarea, [role=button], [role=tab]):hover';

/**
 * Whether the mouse is over a clickable element. Touch screens are excluded, as the last tapped element keeps
 * `:hover` there.
 */
const isOverClickable = () =>
  matchMedia('(hover: hover)').matches && document.querySelector(HOVERED_CONTROL) !== null;

/**
 * Calls back once the user has been idle for a while and the mouse isn't over a clickable element. Returns a
 * function that cancels it.
 */
export function onUserIdle(callback: () => void): () => void {
  const listenerController = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const stop = () => {
    clearTimeout(timer);
    listenerController.abort();
  };
  const restartTimer = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (isOverClickable()) return restartTimer();
      stop();
      callback();
    }, IDLE_MS);
  };
  for (const type of ACTIVITY_EVENTS)
    window.addEventListener(type, restartTimer, {
      capture: true,
      passive: true,
      signal: listenerController.signal,
    });
  restartTimer();
  return stop;
}
