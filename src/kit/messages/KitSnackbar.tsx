import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { staysInReach } from '../overlays/overlayStack';
import { usePresence } from '../overlays/usePresence';
import { useMessageTime } from './useMessageTime';
import './KitSnackbar.css';

export interface KitSnackbarProps {
  open: boolean;
  /** Its time is over, or something else was pressed: the owner takes `open` back. */
  onClose?: () => void;
  variant?: 'error' | 'success' | 'warning' | 'info';
  /** Until it asks to be closed, in milliseconds. */
  time?: number;
  message?: ReactNode;
  action?: ReactNode;
  /** Wide screens show it at the bottom right, those of the main app at the top right. */
  placement?: 'bottom' | 'top';
}

/** A short message that hides by itself. */
export function KitSnackbar({
  open,
  onClose,
  variant = 'success',
  time = 5000,
  message,
  action,
  placement = 'bottom',
}: KitSnackbarProps) {
  const strip = useMessageTime({ isOpen: open, time, onClose });
  const isPresent = usePresence(open, strip.ref);

  return createPortal(
    <div role={variant === 'error' ? 'alert' : 'status'} {...staysInReach}>
      {isPresent && (
        <div
          {...strip}
          className="KitSnackbar"
          data-variant={variant}
          data-placement={placement}
          data-leaving={!open || undefined}
        >
          <div className="KitSnackbar--message">{message}</div>
          {action}
        </div>
      )}
    </div>,
    document.body,
  );
}
