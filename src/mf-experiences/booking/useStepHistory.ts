import { useParameters } from '@/kit/hooks/useParameters';
import { useExperienceState } from '../ExperienceState';
import type { Step } from './steps';

/**
 * Navigates between the steps of the booking. The query parameter `modal` stores the current step, so that a
 * reload shows it again.
 */
export function useStepHistory() {
  const { steps, change } = useExperienceState();
  const { setParameters } = useParameters();
  const showSteps = (newSteps: readonly Step[]) => {
    change({ steps: newSteps });
    setParameters({ modal: newSteps.at(-1) });
  };
  return {
    step: steps.at(-1),
    length: steps.length,
    push: (step: Step) => showSteps([...steps, step]),
    back() {
      // Discards the day that was selected in the previous step, the calendar.
      if (steps.at(-1) === 'date') change({ day: null });
      showSteps(steps.slice(0, -1));
    },
    reset() {
      change({ steps: [], day: null });
      setParameters({ modal: null, date: null, slot: null, isPrivate: null });
    },
  };
}
