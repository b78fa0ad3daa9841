import { type ReactNode, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { staysInReach } from '../overlay/overlayStack';
import { useMicroFrontend } from './MicroFrontendContext';
import './ErrorAlert.css';

const SHOWN_MS = 5000;

/** Says for a few seconds what went wrong last. */
export function ErrorAlert() {
  const { error } = useMicroFrontend();
  const [past, setPast] = useState<ReactNode>();
  const isShown = Boolean(error) && error !== past;

  useEffect(() => {
    const timer = setTimeout(() => setPast(error), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [error]);

  return createPortal(
    <div role="alert" {...staysInReach}>
      {isShown && <div className="ErrorAlert">{error}</div>}
    </div>,
    document.body,
  );
}
