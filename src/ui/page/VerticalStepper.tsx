import type { ReactNode } from 'react';
import { classNames } from '@/kit/classNames';
import './VerticalStepper.css';

export interface Step {
  /** Number or letter, unique in the list. */
  label: string | number;
  description: ReactNode;
}

interface VerticalStepperProps {
  items: readonly Step[];
  classes?: { root?: string; step?: string; label?: string; description?: string };
}

export function VerticalStepper({ items, classes = {} }: VerticalStepperProps) {
  return (
    <ol className={classNames('VerticalStepper', classes.root)}>
      {items.map(({ label, description }) => (
        <li key={label} className={classNames('VerticalStepper--step', classes.step)}>
          <span className={classNames('VerticalStepper--label', classes.label)}>{label}</span>
          <span className={classes.description}>{description}</span>
        </li>
      ))}
    </ol>
  );
}
