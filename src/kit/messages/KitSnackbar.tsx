import type { ReactNode } from 'react';
import { MessageLayer } from './MessageLayer';
import './KitSnackbar.css';

export interface KitSnackbarProps {
  open: boolean;
  /** Called after `time`, or when the user clicks elsewhere. Should set `open` to false. */
  onClose?: () => void;
  variant?: 'error' | 'success' | 'warning' | 'info';
  /** Milliseconds until `onClose` is called. */
  time?: number;
  message?: ReactNode;
  action?: ReactNode;
  /** Position on wide screens: bottom right, or top right as in the main app. */
  placement?: 'bottom' | 'top';
}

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
