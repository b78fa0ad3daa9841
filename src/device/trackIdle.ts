/** Events that count as activity. Mouse moves and scrolling don't. */
const EVENTS = ['pointerdown', 'keydown', 'input'] as const;

let eventCount = 0;
for (const event of EVENTS) document.addEventListener(event, () => (eventCount += 1), true);

/** Returns a function that checks whether the user has done nothing since. */
export function trackIdle(): () => boolean {
  const initialCount = eventCount;
  return () => initialCount === eventCount;
}
