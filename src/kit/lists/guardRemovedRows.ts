import { focusNext } from '../focusNext';
import { guardClicks, guardMovedRow } from '../overlays/clickGuard';
import { PRESSABLE } from '../overlays/pressable';

/** Removing a row moves nothing outside of its page or dialog. */
const PAGE = 'main, [role="dialog"]';
const PART = '.InfiniteList--part';

/**
 * Blocks accidental clicks on the row `next` and everything after it, up to the end of the page or dialog.
 * Outside of the list, only double clicks are blocked.
 */
function guardFrom(next: Node | null, parent: Element, guard = guardMovedRow): void {
  for (let node = next; node; node = node.nextSibling) if (node instanceof Element) guard(node);
  if (parent.matches(PAGE) || !parent.parentElement) return;
  guardFrom(parent.nextSibling, parent.parentElement, parent.matches(PART) ? guard : guardClicks);
}

/**
 * For buttons that remove their own row, such as "Accept": the next rows move under the pointer, where a
 * double click or a click on another row would hit the wrong one. Ignores such clicks, and moves the focus to
 * the next row. Returns a function that stops watching.
 */
export function guardRemovedRows(): () => void {
  let page: Element | undefined;
  /** Clicked buttons of `page` that are still mounted. */
  let pressedButtons: Element[] = [];

  const observer = new MutationObserver((records) => {
    const removedButtons = pressedButtons.filter(({ isConnected }) => !isConnected);
    if (removedButtons.length === 0) return;
    pressedButtons = pressedButtons.filter(({ isConnected }) => isConnected);
    for (const record of records) {
      const { target, nextSibling, removedNodes } = record;
      if (removedNodes.length === 0 || !(target instanceof HTMLElement)) continue;
      // Rows far from the viewport were unmounted. Their part keeps its height, so nothing has moved.
      if (target.matches(PART) && target.style.height) continue;
      const isClickedRow = [...removedNodes].some((row) =>
        removedButtons.some((button) => row.contains(button)),
      );
      if (isClickedRow && document.activeElement === document.body) focusNext(record);
      // The first row of the next part has moved to the end of this part.
      if (target.matches(PART)) guardClicks(target);
      guardFrom(nextSibling, target);
    }
  });

  const trackClick = ({ target }: MouseEvent) => {
    const button = (target as Element).closest(PRESSABLE);
    const currentPage = button?.closest(PAGE);
    if (!button || !currentPage) return;
    if (currentPage !== page) {
      observer.disconnect();
      observer.observe(currentPage, { childList: true, subtree: true });
      page = currentPage;
      pressedButtons = [];
    }
    if (!pressedButtons.includes(button)) pressedButtons.push(button);
  };

  document.addEventListener('click', trackClick, true);
  return () => {
    document.removeEventListener('click', trackClick, true);
    observer.disconnect();
  };
}
