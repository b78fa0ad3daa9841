import { focusNext } from '../focusNext';
import { guardClicks } from '../overlays/clickGuard';
import { PRESSABLE } from '../overlays/pressable';

/** What scrolls as one: whatever lies outside stays in its place. */
const PAGE = 'main, [role="dialog"]';

/** What was there already and comes after a place of the page, up to its end. */
function markFrom(next: Node | null, parent: Element): void {
  for (let node = next; node; node = node.nextSibling) if (node instanceof Element) guardClicks(node);
  if (!parent.matches(PAGE) && parent.parentElement) markFrom(parent.nextSibling, parent.parentElement);
}

/**
 * A row often goes once one of its buttons was pressed, and the next one comes under the finger: a second press there was
 * still meant for the first. The focus that the row had goes there, too. Gives the way to end the watch.
 */
export function guardRemovedRows(): () => void {
  let page: Element | undefined;
  /** The buttons of that page that were pressed, and are still there. */
  let pressed: Element[] = [];

  const changes = new MutationObserver((records) => {
    const gone = pressed.filter(({ isConnected }) => !isConnected);
    if (gone.length === 0) return;
    pressed = pressed.filter(({ isConnected }) => isConnected);
    for (const record of records) {
      const { target, nextSibling, removedNodes } = record;
      if (removedNodes.length === 0 || !(target instanceof Element)) continue;
      const isRow = [...removedNodes].some((row) => gone.some((button) => row.contains(button)));
      if (isRow && document.activeElement === document.body) focusNext(record);
      // The first row of the next part is drawn anew at the end of this one.
      if (target.matches('.InfiniteList--part')) guardClicks(target);
      markFrom(nextSibling, target);
    }
  });

  const note = ({ target }: MouseEvent) => {
    const button = (target as Element).closest(PRESSABLE);
    const here = button?.closest(PAGE);
    if (!button || !here) return;
    if (here !== page) {
      changes.disconnect();
      changes.observe(here, { childList: true, subtree: true });
      page = here;
      pressed = [];
    }
    if (!pressed.includes(button)) pressed.push(button);
  };

  document.addEventListener('click', note, true);
  return () => {
    document.removeEventListener('click', note, true);
    changes.disconnect();
  };
}
