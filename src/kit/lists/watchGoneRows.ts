import { PRESSABLE } from '../overlays/pressable';
import { markAsNew } from '../overlays/secondPress';

/** What scrolls as one: whatever lies outside stays in its place. */
const PAGE = 'main, [role="dialog"]';

/** What was there already and comes after a place of the page, up to its end. */
function markFrom(next: Node | null, parent: Element): void {
  for (let node = next; node; node = node.nextSibling) if (node instanceof Element) markAsNew(node);
  if (!parent.matches(PAGE) && parent.parentElement) markFrom(parent.nextSibling, parent.parentElement);
}

/** Where a row can go while the others stay. */
const PART = 'section, [role="tabpanel"]';

/** The focus went with a row: it goes on to what stands there now, which is read out to who can't see it. */
function leadOn({ target, previousSibling }: MutationRecord): void {
  if (document.activeElement !== document.body || !(target as Element).closest(PART)) return;
  const next = previousSibling ? (previousSibling.nextSibling ?? previousSibling) : target.firstChild;
  if (!(next instanceof HTMLElement)) return;
  next.tabIndex = -1;
  next.focus({ preventScroll: true });
}

/**
 * A row often goes once one of its buttons was pressed, and the next one comes under the finger: a second press there was
 * still meant for the first. Gives the way to end the watch.
 */
export function watchGoneRows(): () => void {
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
      if ([...removedNodes].some((row) => gone.some((button) => row.contains(button)))) leadOn(record);
      // The first row of the next part is drawn anew at the end of this one.
      if (target.matches('.InfiniteList--part')) markAsNew(target);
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
