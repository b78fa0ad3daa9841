import { useLayoutEffect, useMemo, useRef } from 'react';
import { enterOverlay } from './overlayStack';

/** Keeps the focus in the layer that takes the answer as its `ref`, for as long as it is open. */
export function useOverlay(isOpen = true) {
  const layer = useRef<HTMLDivElement>(null);
  // Read while drawing: a field inside may take the focus before any effect runs.
  const before = useMemo(() => (isOpen ? document.activeElement : null), [isOpen]);

  useLayoutEffect(
    () => (isOpen && layer.current ? enterOverlay(layer.current, before) : undefined),
    [isOpen, before],
  );

  return layer;
}
