import './overlayStack.css';

/** The overlays that are open, the topmost last. */
const open: HTMLElement[] = [];

/** Marks what stays in reach above every overlay, such as the message bar. */
export const staysInReach = { 'data-stays-in-reach': true };

/**
 * What lies below the topmost overlay takes neither focus nor press, and stays where it was scrolled to. What comes
 * after it in the page belongs to it, such as the calendar of a date field.
 */
function holdBackTheRest() {
  const top = open.at(-1);
  document.documentElement.toggleAttribute('data-overlaid', Boolean(top));
  let isBelow = Boolean(top);
  for (const element of document.body.children) {
    if (element === top) isBelow = false;
    element.toggleAttribute('inert', isBelow && !element.hasAttribute('data-stays-in-reach'));
  }
}

/**
 * Moves the focus into an overlay that hangs in the body. The answer moves it back to `before`: an overlay whose content
 * has taken the focus already has to say where it was.
 */
export function enterOverlay(layer: HTMLElement, before = document.activeElement): () => void {
  open.push(layer);
  holdBackTheRest();
  if (!layer.contains(document.activeElement)) {
    layer.querySelector<HTMLElement>('[role="dialog"], [role="alertdialog"]')?.focus();
  }

  return () => {
    open.splice(open.indexOf(layer), 1);
    holdBackTheRest();
    if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
  };
}
