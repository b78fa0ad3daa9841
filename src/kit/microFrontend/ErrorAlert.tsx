import { type ReactNode, useState } from 'react';
import { MessageLayer } from '../messages/MessageLayer';
import { useMicroFrontend } from './MicroFrontendContext';
import './ErrorAlert.css';

const SHOWN_MS = 5000;

/** Says for a few seconds, or until something else is pressed, what went wrong last. */
export function ErrorAlert() {
  const { error } = useMicroFrontend();
  const [past, setPast] = useState<ReactNode>();
  const isShown = Boolean(error) && error !== past;

  return (
    <MessageLayer
      open={isShown}
      time={SHOWN_MS}
      onClose={() => setPast(error)}
      restartBy={error}
      role="alert"
      className="ErrorAlert"
    >
      {error}
    </MessageLayer>
  );
}
