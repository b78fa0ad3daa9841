import { useParameters } from '@/kit/hooks/useParameters';
import { useExperienceState } from '../ExperienceState';
import type { Step } from './steps';

/** How the booking goes on and back. The address keeps the step, so that a reload shows it again. */
export function useStepHistory() {
  const { steps, change } = useExperienceState();
  const { setParameters } = useParameters();
  const show = (next: readonly Step[]) => {
    change({ steps: next });
    setParameters({ modal: next.at(-1) });
  };
  return {
    step: steps.at(-1),
    length: steps.length,
    push: (step: Step) => show([...steps, step]),
    back() {
      // The day was chosen in the calendar, to which this leads.
      if (steps.at(-1) === 'date') change({ day: null });
      show(steps.slice(0, -1));
    },
    /** Ends the booking: of what was chosen nothing stays. */
    reset() {
      change({ steps: [], day: null });
      setParameters({ modal: null, date: null, slot: null, isPrivate: null });
    },
  };
}
