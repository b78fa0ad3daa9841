import { type ReactNode, useState } from 'react';
import { createPortal } from 'react-dom';
import { useMessageTime } from '../messages/useMessageTime';
import { staysInReach } from '../overlays/overlayStack';
import { useMicroFrontend } from './MicroFrontendContext';
import './ErrorAlert.css';

const SHOWN_MS = 5000;

/** Says for a few seconds, or until something else is pressed, what went wrong last. */
export function ErrorAlert() {
  const { error } = useMicroFrontend();
  const [past, setPast] = useState<ReactNode>();
  const isShown = Boolean(error) && error !== past;

  const alert = useMessageTime({
    isOpen: isShown,
    time: SHOWN_MS,
    onClose: () => setPast(error),
    turn: error,
  });

  return createPortal(
    <div role="alert" {...staysInReach}>
      {isShown && (
        <div {...alert} className="ErrorAlert">
          {error}
        </div>
      )}
    </div>,
    document.body,
  );
}
