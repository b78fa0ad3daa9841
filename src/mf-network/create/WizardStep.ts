import type { ComponentType } from 'react';
import type { WizardKey } from './useWizardTexts';
import type { WizardStore } from './WizardStore';

/** A step of the wizard. `wizardSteps.ts` has them in their order. */
export interface WizardStep {
  /** The wizard keeps its place by it. */
  name: string;
  /** Whether this group needs the step; without it every group does. */
  isPresent?: (wizard: WizardStore) => boolean;
  /** Below the name of the service. */
  body?: ComponentType;
  /** Beside the name of the service. */
  titleChild?: ComponentType;
  /** Shows the body alone. */
  noTitle?: boolean;
  /** Leaves out the service and its icon. */
  noService?: boolean;
  /** In the top bar, in place of what the others show there. */
  customTitle?: WizardKey;
  /** The group is open by then. */
  noBack?: boolean;
}
