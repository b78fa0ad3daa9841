/** Where a row can go while the others stay. */
const PART = 'section, [role="tabpanel"]';

/** Where something stands, or stood. */
export type Place = Pick<MutationRecord, 'target' | 'previousSibling'>;

/**
 * For the focus that went with a row: it goes on to what stands there now, which is read out to who can't see it. Answers
 * false when that is nothing.
 */
export function focusNext({ target, previousSibling }: Place): boolean {
  const next = previousSibling ? (previousSibling.nextSibling ?? previousSibling) : target.firstChild;
  if (!(next instanceof HTMLElement) || !next.isConnected || !next.parentElement?.closest(PART)) return false;
  // A button or a link has its place in the order of the keyboard.
  next.tabIndex &&= -1;
  next.focus({ preventScroll: true });
  return true;
}
