import { type ReactNode, useMemo, useState } from 'react';
import { AlertIcon } from '@/icons/AlertIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { InfoIcon } from '@/icons/InfoIcon';
import { WarningIcon } from '@/icons/WarningIcon';
import { MessageLayer } from '@/kit/messages/MessageLayer';
import { type Feedback, FeedbackContext } from './useFeedback';
import './FeedbackProvider.css';

const DISPLAY_TIME = 5000;

const icons = { error: AlertIcon, warning: WarningIcon, success: CheckCircleIcon, info: InfoIcon };

/** Renders the messages that components below it show with `useFeedback`. */
export function FeedbackProvider({ children }: { children: ReactNode }) {
  const [feedback, setFeedback] = useState<Feedback>();
  const actions = useMemo(() => ({ showFeedback: setFeedback }), []);
  const SeverityIcon = (feedback && icons[feedback.severity]) ?? InfoIcon;

  return (
    <FeedbackContext value={actions}>
      {children}
      <MessageLayer
        open={feedback !== undefined}
        time={feedback?.duration ?? DISPLAY_TIME}
        onClose={() => setFeedback(undefined)}
        restartBy={feedback}
        className="Feedback"
        data-severity={feedback?.severity}
      >
        <SeverityIcon />
        {feedback?.message}
      </MessageLayer>
    </FeedbackContext>
  );
}
