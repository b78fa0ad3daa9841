import { createContext, type ReactNode, useContext, useState } from 'react';
import type { Step } from './booking/steps';

interface ExperienceValues {
  /** Visited steps of the booking. The last one is shown. Empty while the booking is closed. */
  steps: readonly Step[];
  /** Start of the day selected in the calendar, or null to show all dates. */
  day: number | null;
  /** Date whose share button was clicked last. */
  sharedDate: number | null;
  isSharing: boolean;
}

type State = ExperienceValues & { change: (values: Partial<ExperienceValues>) => void };

const ExperienceContext = createContext<State | undefined>(undefined);

export function useExperienceState(): State {
  const state = useContext(ExperienceContext);
  if (!state) throw new Error('Rendered outside of an experience');
  return state;
}

export function ExperienceState({
  steps,
  children,
}: Pick<ExperienceValues, 'steps'> & { children: ReactNode }) {
  const [values, setValues] = useState<ExperienceValues>({
    steps,
    day: null,
    sharedDate: null,
    isSharing: false,
  });
  const [change] = useState(
    () => (changes: Partial<ExperienceValues>) => setValues((latest) => ({ ...latest, ...changes })),
  );
  return <ExperienceContext value={{ ...values, change }}>{children}</ExperienceContext>;
}
