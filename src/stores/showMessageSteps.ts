import type { ReactNode } from 'react';
import { ModalStore } from './ModalStore';

interface Steps {
  /** Of each step. */
  images?: readonly ReactNode[];
  /** What a step says instead of its own text, asked when it shows. */
  describe?: (
    step: number,
  ) => Pick<Parameters<typeof ModalStore.setStandard>[1] & object, 'description' | 'inject'>;
  /** What the last button does. */
  onEnd: () => unknown;
}

const COUNT = 3;

/** Three messages one after the other, whose texts end in their numbers. They outlive the page that opened them. */
export function showMessageSteps(radix: string, { images = [], describe, onEnd }: Steps, step = 0): void {
  const isLast = step === COUNT - 1;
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
