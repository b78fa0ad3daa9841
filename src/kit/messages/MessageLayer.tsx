import type { ComponentPropsWithoutRef } from 'react';
import { createPortal } from 'react-dom';
import { staysInteractive } from '../overlays/overlayStack';
import { usePresence } from '../overlays/usePresence';
import { type MessageTime, useMessageTime } from './useMessageTime';

interface MessageLayerProps
  extends Omit<ComponentPropsWithoutRef<'div'>, 'role'>,
    Omit<MessageTime, 'isOpen'> {
  open: boolean;
  /** Screen readers announce an alert immediately, and a status when they are idle. */
  role?: 'alert' | 'status';
}

/**
 * Base of all short messages. They are above every dialog and stay clickable, are announced by screen
 * readers, and close after `time`.
 */
export function MessageLayer({
  open,
  time,
  onClose,
  restartBy,
  role = 'status',
  ...message
}: MessageLayerProps) {
  const timerProps = useMessageTime({ isOpen: open, time, onClose, restartBy });
  const isPresent = usePresence(open, timerProps.ref);
  return createPortal(
    <div role={role} {...staysInteractive}>
      {isPresent && <div {...message} {...timerProps} data-leaving={!open || undefined} />}
    </div>,
    document.body,
  );
}
