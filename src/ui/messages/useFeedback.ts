import { createContext, type ReactNode, use } from 'react';

export interface Feedback {
  severity: 'error' | 'warning' | 'info' | 'success';
  message: ReactNode;
  /** How long it stays, in milliseconds. */
  duration?: number;
}

interface FeedbackContextValue {
  showFeedback: (feedback: Feedback) => void;
}

export const FeedbackContext = createContext<FeedbackContextValue | undefined>(undefined);

/** Shows a short message at the top of the screen. Outside the app's root it gives nothing. */
export const useFeedback = (): FeedbackContextValue | undefined => use(FeedbackContext);
