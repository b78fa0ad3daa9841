/** What people do to a page. Moving the mouse or the page is no decision. */
const DEEDS = ['pointerdown', 'keydown', 'input'] as const;

let deeds = 0;
for (const deed of DEEDS) document.addEventListener(deed, () => (deeds += 1), true);

/** Gives the question whether the person has left everything as it is since now. */
export function trackUserActivity(): () => boolean {
  const before = deeds;
  return () => before === deeds;
}
