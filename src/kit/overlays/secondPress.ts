/** A press that follows another sooner than this, and as near to it, is the second one of a double press. */
const SOON_MS = 500;
const NEAR_PX = 20;

/** When what hangs above the page has opened, or last said something new. */
const newSince = new WeakMap<EventTarget, number>();

export function markAsNew(element: Element | null): void {
  if (element) newSince.set(element, performance.now());
}

/** The last press that was meant. */
let last: MouseEvent | undefined;
/** When the finger came down for the one that is on its way. */
let startedAt = 0;

/** Whether a press repeats the last one, and hits a window that has come under the finger in between. */
function isBlind(press: MouseEvent): boolean {
  if (!last) return false;
  const { timeStamp, clientX, clientY } = last;
  const time = startedAt - timeStamp;
  const way = Math.hypot(press.clientX - clientX, press.clientY - clientY);
  const isNew = (element: EventTarget) => (newSince.get(element) ?? 0) > timeStamp;
  return time > 0 && time < SOON_MS && way <= NEAR_PX && press.composedPath().some(isNew);
}

/** The second press of a double press was meant for what the first one hit: nothing else hears of it, or gets the focus. */
function dropBlindPress(event: MouseEvent): void {
  // Keys and scripts click, too, and mean it.
  if (!event.isTrusted || (event.type === 'click' && event.detail === 0)) return;
  if (event.type === 'pointerdown') startedAt = event.timeStamp;
  if (isBlind(event)) {
    event.preventDefault();
    event.stopPropagation();
  } else if (event.type === 'click') last = event;
}

for (const type of ['pointerdown', 'mousedown', 'click'] as const)
  window.addEventListener(type, dropBlindPress, true);
