import { createContext, useContext, useState } from 'react';
import type { WizardStore } from './WizardStore';

export const WizardContext = createContext<WizardStore | undefined>(undefined);

/** Only for `observer` components. */
export function useWizard(): WizardStore {
  const wizard = useContext(WizardContext);
  if (!wizard) throw new Error('Rendered outside of the wizard');
  return wizard;
}

/** Navigation from the step that calls it. No-op once the user has left that step. */
export function useNextStep() {
  const wizard = useWizard();
  const [from] = useState(() => wizard._step?.name ?? '');
  return {
    /** Shows the next step, or the one after `past`. */
    goToNext: (past?: string) => wizard.goToNext(from, past),
    goTo: (name: string) => wizard.goTo(from, name),
  };
}
