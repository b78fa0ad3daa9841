/** Nobody has seen by then what has come under their finger. */
const UNSEEN_MS = 400;
/** So near to the last press, the next one is meant for the same. */
const NEAR_PX = 20;

/** When what hangs above the page has opened, or last said something new. */
const newSince = new WeakMap<EventTarget, number>();

export function markAsNew(element: Element | null): void {
  if (element) newSince.set(element, performance.now());
}

/** The last press that was meant. */
let last: MouseEvent | undefined;
/** When the finger came down for the one that is on its way. What a screen reader presses has no such beginning. */
let startedAt: number | undefined;

/** Whether a press hits a window that has come under the finger: while it was down, or just after it had pressed there. */
function isBlind(press: MouseEvent): boolean {
  const start = startedAt;
  if (start === undefined) return false;
  const way = last ? Math.hypot(press.clientX - last.clientX, press.clientY - last.clientY) : Infinity;
  const lastAt = way <= NEAR_PX && last ? last.timeStamp : Infinity;
  return press.composedPath().some((element) => {
    const since = newSince.get(element) ?? -Infinity;
    return start < since || (lastAt < since && start < since + UNSEEN_MS);
  });
}

/** Such a press was meant for what was there before: nothing hears of it, or gets the focus. */
function dropBlindPress(event: MouseEvent): void {
  // Keys and scripts click, too, and mean it.
  if (!event.isTrusted || (event.type === 'click' && event.detail === 0)) return;
  if (event.type === 'pointerdown') startedAt = event.timeStamp;
  if (isBlind(event)) {
    event.preventDefault();
    event.stopPropagation();
  } else if (event.type === 'click') last = event;
  if (event.type === 'click') startedAt = undefined;
}

for (const type of ['pointerdown', 'mousedown', 'click'] as const)
  window.addEventListener(type, dropBlindPress, true);
// The finger scrolls instead.
window.addEventListener('pointercancel', () => {
  startedAt = undefined;
});
