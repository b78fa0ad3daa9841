import type { ReactNode } from 'react';
import { ModalStore } from './ModalStore';

interface Steps {
  images?: readonly ReactNode[];
  /** Overrides the text of a step. Called when the step opens. */
  describe?: (
    step: number,
  ) => Pick<Parameters<typeof ModalStore.setStandard>[1] & object, 'description' | 'inject'>;
  onEnd: () => unknown;
}

const STEP_COUNT = 3;

/**
 * Shows three messages one after another, whose text keys end in the number of the step. They stay open when
 * the user leaves the page.
 */
export function showMessageSteps(radix: string, { images = [], describe, onEnd }: Steps, step = 0): void {
  const isLast = step === STEP_COUNT - 1;
  ModalStore.setStandard(radix, {
    title: `title${step}`,
    description: `description${step}`,
    button: isLast ? 'buttonEnd' : 'button',
    image: images[step],
    closable: true,
    ...describe?.(step),
    onPress() {
      if (!isLast) return showMessageSteps(radix, { images, describe, onEnd }, step + 1);
      ModalStore.success('standard');
      return onEnd();
    },
  });
}
