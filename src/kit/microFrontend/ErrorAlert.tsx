import { type ReactNode, useState } from 'react';
import { MessageLayer } from '../messages/MessageLayer';
import { useMicroFrontend } from './MicroFrontendContext';
import './ErrorAlert.css';

const SHOWN_MS = 5000;

/** Shows the last error for a few seconds, or until the user clicks elsewhere. */
export function ErrorAlert() {
  const { error } = useMicroFrontend();
  const [dismissedError, setDismissedError] = useState<ReactNode>();
  const isShown = Boolean(error) && error !== dismissedError;

  return (
    <MessageLayer
      open={isShown}
      time={SHOWN_MS}
      onClose={() => setDismissedError(error)}
      restartBy={error}
      role="alert"
      className="ErrorAlert"
    >
      {error}
    </MessageLayer>
  );
}
