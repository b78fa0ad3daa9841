import { type ReactNode, useState } from 'react';
import { MessageLayer } from '../messages/MessageLayer';
import { useMicroFrontend } from './MicroFrontendContext';
import './ErrorAlert.css';

const SHOWN_MS = 5000;

/** Shows the last error for a few seconds, or until the user clicks elsewhere. */
export function ErrorAlert() {
  const { error } = useMicroFrontend();
  const [dismissed, setDismissed] = useState<ReactNode>();
  const isShown = Boolean(error) && error !== dismissed;

  return (
    <MessageLayer
      open={isShown}
      time={SHOWN_MS}
      onClose={() => setDismissed(error)}
      restartBy={error}
      role="alert"
      className="ErrorAlert"
    >
      {error}
    </MessageLayer>
  );
}
