import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { staysInReach } from '../overlay/overlayStack';
import { usePresence } from '../overlay/usePresence';
import './KitSnackbar.css';

export interface KitSnackbarProps {
  open: boolean;
  /** Its time is over: the owner takes `open` back. */
  onClose?: () => void;
  variant?: 'error' | 'success' | 'warning' | 'info';
  /** Until it asks to be closed, in milliseconds. */
  time?: number;
  message?: ReactNode;
  action?: ReactNode;
  /** Wide screens show it at the bottom right, those of the main app at the top right. */
  placement?: 'bottom' | 'top';
}

/** A short message that hides by itself, though not while it is pointed at. */
export function KitSnackbar({
  open,
  onClose,
  variant = 'success',
  time = 5000,
  message,
  action,
  placement = 'bottom',
}: KitSnackbarProps) {
  const strip = useRef<HTMLDivElement>(null);
  const isPresent = usePresence(open, strip);
  const [isHeld, setHeld] = useState(false);
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    if (!open || isHeld) return undefined;
    const timer = setTimeout(close, time);
    return () => clearTimeout(timer);
  }, [open, isHeld, time]);

  return createPortal(
    <div role={variant === 'error' ? 'alert' : 'status'} {...staysInReach}>
      {isPresent && (
        <div
          ref={strip}
          className="KitSnackbar"
          data-variant={variant}
          data-placement={placement}
          data-leaving={!open || undefined}
          onPointerEnter={() => setHeld(true)}
          onPointerLeave={() => setHeld(false)}
        >
          <div className="KitSnackbar--message">{message}</div>
          {action}
        </div>
      )}
    </div>,
    document.body,
  );
}
