import { createContext, type ReactNode, use } from 'react';

export interface Feedback {
  severity: 'error' | 'warning' | 'info' | 'success';
  message: ReactNode;
  /** In milliseconds. */
  duration?: number;
}

interface FeedbackContextValue {
  showFeedback: (feedback: Feedback) => void;
}

export const FeedbackContext = createContext<FeedbackContextValue | undefined>(undefined);

/** Returns undefined outside a `FeedbackProvider`. */
export const useFeedback = (): FeedbackContextValue | undefined => use(FeedbackContext);
