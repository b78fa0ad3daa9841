import { useEffect, useRef } from 'react';
import { ArrowBackIcon } from '@/icons/ArrowBackIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { useStepHistory } from './useStepHistory';
import './DrawerTitle.css';

interface DrawerTitleProps {
  title: string;
  /** Defaults to opening the previous step. */
  onBack?: () => void;
}

/** Heading of a step. Has a back button from the second step on. */
export function DrawerTitle({ title, onBack }: DrawerTitleProps) {
  const { length, back } = useStepHistory();
  const heading = useRef<HTMLHeadingElement>(null);
  // Focuses the heading, since the focused button of the previous step is unmounted.
  useEffect(() => heading.current?.focus({ preventScroll: true }), []);
  return (
    <div className="DrawerTitle">
      {length > 1 && (
        <MvIconButton color="primary" aria-label="Indietro" onClick={onBack ?? back}>
          <ArrowBackIcon />
        </MvIconButton>
      )}
      <h2 ref={heading} tabIndex={-1}>
        {title}
      </h2>
    </div>
  );
}
