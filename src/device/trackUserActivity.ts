/** Events that count as activity. Mouse moves and scrolling don't. */
const DEEDS = ['pointerdown', 'keydown', 'input'] as const;

let deeds = 0;
for (const deed of DEEDS) document.addEventListener(deed, () => (deeds += 1), true);

/** Returns a function that is true as long as the user has done nothing since. */
export function trackUserActivity(): () => boolean {
  const before = deeds;
  return () => before === deeds;
}
