import { type KeyboardEvent, type SyntheticEvent, useEffect, useMemo, useRef } from 'react';
import { enterOverlay, type OverlayLevel } from './overlayStack';
import { useBackHandler } from './useBackHandler';

/** React events bubble from a portal to its parent component, such as a clickable card. */
const stopBubbling = (event: SyntheticEvent) => event.stopPropagation();

/**
 * Moves the focus into an element outside of the page's root while it is open, and restores the focus
 * afterwards.
 */
export function useLayer(isOpen: boolean, level?: OverlayLevel) {
  const layer = useRef<HTMLDivElement>(null);
  // Read during rendering, as a field inside may take the focus before effects run.
  const previousFocus = useMemo(() => (isOpen ? document.activeElement : null), [isOpen]);
  // Not a layout effect: React restores the focus at the end of a commit.
  useEffect(
    () => (isOpen && layer.current ? enterOverlay(layer.current, previousFocus, level) : undefined),
    [isOpen, previousFocus, level],
  );
  return { ref: layer, role: 'presentation', onClick: stopBubbling } as const;
}

/**
 * Props of an overlay that closes by the Escape key and the phone's back gesture. Without `onClose` the user
 * can neither close the overlay nor go back. Blockers with an `onClose` stay open until the problem is
 * solved: the Escape key only checks whether it is, and the back gesture leaves the page.
 */
export function useOverlay(isOpen: boolean, onClose?: () => void, level?: OverlayLevel) {
  const layer = useLayer(isOpen, level);
  useBackHandler(isOpen && !(level === 'blocker' && onClose), () => {
    if (!onClose) return false;
    onClose();
    return true;
  });

  const closeByKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    event.stopPropagation();
    onClose?.();
  };

  return { ...layer, onKeyDown: closeByKey } as const;
}
