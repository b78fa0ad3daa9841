import type { ComponentType } from 'react';
import type { WizardKey } from './useWizardTexts';
import type { WizardStore } from './WizardStore';

/** Step of the wizard. `wizardSteps.ts` lists them in order. */
export interface WizardStep {
  /** Identifies the step in the saved draft. */
  name: string;
  /** Whether this group needs the step. Defaults to true. */
  isNeeded?: (wizard: WizardStore) => boolean;
  /** Shown below the header. */
  body?: ComponentType;
  /** Shown in the header, next to the service name. */
  titleChild?: ComponentType;
  /** Hides the header. */
  noTitle?: boolean;
  noService?: boolean;
  /** Replaces the default title of the top bar. */
  customTitle?: WizardKey;
  /** The group already exists, so there is no back navigation to the steps before its creation. */
  noBack?: boolean;
}
