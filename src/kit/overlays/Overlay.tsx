import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { classNames } from '../classNames';
import type { OverlayLevel } from './overlayStack';
import { useOverlay } from './useOverlay';
import { usePresence } from './usePresence';
import './Overlay.css';

export interface OverlayProps {
  open: boolean;
  /**
   * Called on a click on the backdrop, the Escape key or the phone's back gesture. Without it the user can't
   * close the overlay.
   */
  onClose?: () => void;
  level?: OverlayLevel;
  className?: string;
  children?: ReactNode;
}

/** Layer over the whole screen. The last one opened is on top of its level and has the focus. */
export function Overlay({ open, onClose, level = 'page', className, children }: OverlayProps) {
  const overlay = useOverlay(open, onClose, level);
  const isPresent = usePresence(open, overlay.ref);
  if (!isPresent) return null;

  return createPortal(
    <div
      {...overlay}
      className={classNames('Overlay', className)}
      data-level={level}
      data-leaving={!open || undefined}
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the Escape key does the same */}
      <div className="Overlay--backdrop" role="presentation" onClick={onClose && (() => onClose())} />
      {children}
    </div>,
    document.body,
  );
}
