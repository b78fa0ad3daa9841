/** Nobody has seen by then what has come under their finger. */
const UNSEEN_MS = 400;
/** So near to the last press, the next one is meant for the same. */
const NEAR_PX = 20;

/** When what hangs above the page has opened, or last said something new. */
const newSince = new WeakMap<EventTarget, number>();

export function guardClicks(element: Element | null): void {
  if (element) newSince.set(element, performance.now());
}

/**
 * Whether a press hits what has come under the finger, or the focus: while it was down, or just after it had pressed there.
 */
function isBlind(press: Event, start: number, lastAt: number): boolean {
  return press.composedPath().some((element) => {
    const since = newSince.get(element) ?? -Infinity;
    const isUnseen = lastAt < since && start < since + UNSEEN_MS;
    // Whoever presses on and on hasn't looked up in between.
    if (isUnseen) newSince.set(element, Math.max(since, start));
    return start < since || isUnseen;
  });
}

/** Such a press was meant for what was there before: nothing hears of it, or gets the focus. */
function drop(press: Event): void {
  press.preventDefault();
  press.stopPropagation();
}

/** The last press that was meant. */
let last: MouseEvent | undefined;
/** When the finger came down for the one that is on its way. What a screen reader presses has no such beginning. */
let startedAt: number | undefined;

function dropBlindPress(event: MouseEvent): void {
  // Keys click, too: they are judged as they go down. Scripts mean it.
  if (!event.isTrusted || (event.type === 'click' && event.detail === 0)) return;
  if (event.type === 'pointerdown') startedAt = event.timeStamp;
  const way = last ? Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) : Infinity;
  const lastAt = way <= NEAR_PX && last ? last.timeStamp : Infinity;
  if (startedAt !== undefined && isBlind(event, startedAt, lastAt)) drop(event);
  else if (event.type === 'click') last = event;
  if (event.type === 'click') startedAt = undefined;
}

/** When a key that presses went down, and when the one before it did, if no other key has come between. */
let keyAt = 0;
let lastKeyAt = Infinity;

function dropBlindKey(event: KeyboardEvent): void {
  const { key, target, type, timeStamp } = event;
  if (!event.isTrusted) return;
  // In a field the space bar writes.
  if (key === 'Enter' || (key === ' ' && !(target as Element).matches('input, textarea'))) {
    if (type === 'keydown' && !event.repeat) keyAt = timeStamp;
    if (isBlind(event, keyAt, lastKeyAt)) drop(event);
    else lastKeyAt = keyAt;
  } else if (type === 'keydown') lastKeyAt = Infinity;
}

for (const type of ['pointerdown', 'mousedown', 'click'] as const)
  window.addEventListener(type, dropBlindPress, true);
// The space bar presses as it comes up.
for (const type of ['keydown', 'keyup'] as const) window.addEventListener(type, dropBlindKey, true);
// The finger scrolls instead.
window.addEventListener('pointercancel', () => {
  startedAt = undefined;
});
