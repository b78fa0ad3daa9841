/** Containers in which a row can be removed while others remain. */
const LIST_CONTAINER = 'section, [role="tabpanel"]';

/** Position of an element that may have been removed. */
export type RowPosition = Pick<MutationRecord, 'target' | 'previousSibling'>;

/**
 * Moves the focus from a removed row to the element that has taken its position, which screen readers then
 * announce. Returns false if there is none.
 */
export function focusNext({ target, previousSibling }: RowPosition): boolean {
  const next = previousSibling ? (previousSibling.nextSibling ?? previousSibling) : target.firstChild;
  if (!(next instanceof HTMLElement) || !next.isConnected || !next.parentElement?.closest(LIST_CONTAINER))
    return false;
  // Makes a row focusable. Buttons and links, whose `tabIndex` is 0, stay in the tab order.
  next.tabIndex &&= -1;
  next.focus({ preventScroll: true });
  return true;
}
