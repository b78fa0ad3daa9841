import type { ScrollAnchor } from '@/device/historyEntries';

/** How far down each thing is that can be pressed and says what no other does. */
function places(): Map<string, number> {
  const tops = new Map<string, number>();
  const repeated = new Set<string>();
  for (const way of document.querySelectorAll('main :is(a, button)')) {
    const { top, height } = way.getBoundingClientRect();
    const name = way.textContent;
    if (tops.has(name)) repeated.add(name);
    else if (name && height) tops.set(name, top);
  }
  for (const name of repeated) tops.delete(name);
  return tops;
}

/** What stands nearest to the middle of the window. */
export function findLandmark(): ScrollAnchor | undefined {
  const middle = window.innerHeight / 2;
  let nearest: ScrollAnchor | undefined;
  for (const [name, top] of places()) {
    if (Math.abs(top - middle) < Math.abs((nearest?.top ?? 0) - middle)) nearest = { name, top };
  }
  return nearest;
}

/** How much further down it is by now; undefined when it isn't there. Far from its place it would be another one. */
export function driftOf({ name, top }: ScrollAnchor): number | undefined {
  const drift = (places().get(name) ?? Number.NaN) - top;
  return Math.abs(drift) < window.innerHeight ? drift : undefined;
}
