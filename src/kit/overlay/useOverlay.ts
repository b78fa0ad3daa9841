import { useEffect, useMemo, useRef } from 'react';
import { enterOverlay } from './overlayStack';

/** Keeps the focus in the layer that takes the answer as its `ref`, for as long as it is open. */
export function useOverlay(isOpen = true) {
  const layer = useRef<HTMLDivElement>(null);
  // Read while drawing: a field inside may take the focus before any effect runs.
  const before = useMemo(() => (isOpen ? document.activeElement : null), [isOpen]);

  // After the commit, whose end puts the focus back to where React found it.
  useEffect(
    () => (isOpen && layer.current ? enterOverlay(layer.current, before) : undefined),
    [isOpen, before],
  );

  return layer;
}
