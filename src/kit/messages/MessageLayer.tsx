import type { ComponentPropsWithoutRef } from 'react';
import { createPortal } from 'react-dom';
import { staysInteractive } from '../overlays/overlayStack';
import { usePresence } from '../overlays/usePresence';
import { type MessageTime, useMessageTime } from './useMessageTime';

interface MessageLayerProps
  extends Omit<ComponentPropsWithoutRef<'div'>, 'role'>,
    Omit<MessageTime, 'isOpen'> {
  open: boolean;
  /** An alert is read out at once, a status when there is time. */
  role?: 'alert' | 'status';
}

/** What every short message is: above all dialogs and in reach, read out, and gone after its time. */
export function MessageLayer({
  open,
  time,
  onClose,
  restartBy,
  role = 'status',
  ...message
}: MessageLayerProps) {
  const strip = useMessageTime({ isOpen: open, time, onClose, restartBy });
  const isPresent = usePresence(open, strip.ref);
  return createPortal(
    <div role={role} {...staysInteractive}>
      {isPresent && <div {...message} {...strip} data-leaving={!open || undefined} />}
    </div>,
    document.body,
  );
}
