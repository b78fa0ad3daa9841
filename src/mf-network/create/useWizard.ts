import { createContext, useContext, useState } from 'react';
import type { WizardStore } from './WizardStore';

export const WizardContext = createContext<WizardStore | undefined>(undefined);

/** For observers. */
export function useWizard(): WizardStore {
  const wizard = useContext(WizardContext);
  if (!wizard) throw new Error('This step stands outside of the wizard');
  return wizard;
}

/** The way on from a step. It leads nowhere once the user has left that step. */
export function useNextStep() {
  const wizard = useWizard();
  const [from] = useState(() => wizard._step?.name ?? '');
  return {
    /** To the next step, or to what follows another one. */
    goOn: (past?: string) => wizard.goOn(from, past),
    goTo: (name: string) => wizard.goTo(from, name),
  };
}
