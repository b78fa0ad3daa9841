import { type KeyboardEvent, type SyntheticEvent, useEffect, useMemo, useRef } from 'react';
import { enterOverlay, type OverlayLevel } from './overlayStack';
import { useBackHandler } from './useBackHandler';

/** What happens in an overlay is no press on the card that it belongs to. */
const keepEvent = (event: SyntheticEvent) => event.stopPropagation();

/** Lets an element that hangs in the body keep the focus while it is open, and give it back. */
export function useLayer(isOpen: boolean, level?: OverlayLevel) {
  const layer = useRef<HTMLDivElement>(null);
  // Read while drawing: a field inside may take the focus before any effect runs.
  const before = useMemo(() => (isOpen ? document.activeElement : null), [isOpen]);
  // Not a layout effect: React restores the focus at the end of a commit.
  useEffect(
    () => (isOpen && layer.current ? enterOverlay(layer.current, before, level) : undefined),
    [isOpen, before, level],
  );
  return { ref: layer, role: 'presentation', onClick: keepEvent } as const;
}

/**
 * What makes such an element an overlay: it closes by the Escape key and the phone's back gesture. Without `onClose` only its
 * owner closes it: the page below it can't be left meanwhile. A "blocker" with `onClose` only looks whether it can go, so the
 * back gesture leaves the page.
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
