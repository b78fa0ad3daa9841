import type { ReactNode } from 'react';
import { MessageLayer } from './MessageLayer';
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
  return (
    <MessageLayer
      open={open}
      time={time}
      onClose={onClose}
      role={variant === 'error' ? 'alert' : 'status'}
      className="KitSnackbar"
      data-variant={variant}
      data-placement={placement}
    >
      <div className="KitSnackbar--message">{message}</div>
      {action}
    </MessageLayer>
  );
}
