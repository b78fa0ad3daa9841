import { createContext, type ReactNode, useContext, useState } from 'react';
import type { Step } from './booking/steps';

interface Values {
  /** The way through the booking, of which the last step is on screen. It is open while there is one. */
  steps: readonly Step[];
  /** The midnight of the day whose dates are shown. */
  day: number | null;
  /** The date that was last to be sent to friends. */
  sharedDate: number | null;
  isSharing: boolean;
}

type State = Values & { change: (values: Partial<Values>) => void };

const ExperienceContext = createContext<State | undefined>(undefined);

/** What the page, the booking and the invitation tell each other. */
export function useExperienceState(): State {
  const state = useContext(ExperienceContext);
  if (!state) throw new Error('This part belongs to an experience');
  return state;
}

export function ExperienceState({ steps, children }: Pick<Values, 'steps'> & { children: ReactNode }) {
  const [values, setValues] = useState<Values>({ steps, day: null, sharedDate: null, isSharing: false });
  const [change] = useState(
    () => (changed: Partial<Values>) => setValues((latest) => ({ ...latest, ...changed })),
  );
  return <ExperienceContext value={{ ...values, change }}>{children}</ExperienceContext>;
}
