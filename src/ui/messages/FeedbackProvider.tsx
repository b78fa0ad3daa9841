import { type ReactNode, useMemo, useState } from 'react';
import { createPortal } from 'react-dom';
import { AlertIcon } from '@/icons/AlertIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { InfoIcon } from '@/icons/InfoIcon';
import { WarningIcon } from '@/icons/WarningIcon';
import { useMessageTime } from '@/kit/messages/useMessageTime';
import { staysInReach } from '@/kit/overlays/overlayStack';
import { type Feedback, FeedbackContext } from './useFeedback';
import './FeedbackProvider.css';

const DISPLAY_TIME = 5000;

const icons = { error: AlertIcon, warning: WarningIcon, success: CheckCircleIcon, info: InfoIcon };

function FeedbackBar({ feedback, onClose }: { feedback: Feedback; onClose: () => void }) {
  const SeverityIcon = icons[feedback.severity] ?? InfoIcon;

  const bar = useMessageTime({
    isOpen: true,
    time: feedback.duration ?? DISPLAY_TIME,
    onClose,
    turn: feedback,
  });
  return (
    <div {...bar} className="Feedback" data-severity={feedback.severity}>
      <SeverityIcon />
      {feedback.message}
    </div>
  );
}

/** Lets every component below it show a short message at the top of the screen. */
export function FeedbackProvider({ children }: { children: ReactNode }) {
  const [feedback, setFeedback] = useState<Feedback>();
  const actions = useMemo(() => ({ showFeedback: setFeedback, hide: () => setFeedback(undefined) }), []);

  return (
    <FeedbackContext value={actions}>
      {children}
      {createPortal(
        <div role="status" {...staysInReach}>
          {feedback && <FeedbackBar feedback={feedback} onClose={actions.hide} />}
        </div>,
        document.body,
      )}
    </FeedbackContext>
  );
}
