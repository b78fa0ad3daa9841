import type { ScrollAnchor } from '@/device/historyEntries';

/**
 * Distance of each link and button from the top of the viewport, by text. Excludes texts that occur more than
 * once.
 */
function linkPositions(): Map<string, number> {
  const tops = new Map<string, number>();
  const repeatedNames = new Set<string>();
  for (const element of document.querySelectorAll('main :is(a, button)')) {
    const { top, height } = element.getBoundingClientRect();
    const name = element.textContent;
    if (tops.has(name)) repeatedNames.add(name);
    else if (name && height) tops.set(name, top);
  }
  for (const name of repeatedNames) tops.delete(name);
  return tops;
}

export function findScrollAnchor(): ScrollAnchor | undefined {
  const middle = window.innerHeight / 2;
  let nearest: ScrollAnchor | undefined;
  for (const [name, top] of linkPositions()) {
    if (Math.abs(top - middle) < Math.abs((nearest?.top ?? 0) - middle)) nearest = { name, top };
  }
  return nearest;
}

/**
 * Returns by how many pixels an element has moved since it was recorded. Undefined if it's missing, or so far
 * away that it's probably another element with the same text.
 */
export function anchorOffset({ name, top }: ScrollAnchor): number | undefined {
  const drift = (linkPositions().get(name) ?? Number.NaN) - top;
  return Math.abs(drift) < window.innerHeight ? drift : undefined;
}
