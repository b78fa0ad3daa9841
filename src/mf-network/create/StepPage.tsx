import type { ReactNode } from 'react';
import { DashedInfoBox } from '@/kit/messages/DashedInfoBox';
import './StepPage.css';

interface StepPageProps {
  title?: ReactNode;
  text?: ReactNode;
  /** Explains the step at its foot. */
  info?: { title: ReactNode; body: ReactNode };
  /** For the Enter key of a field: the button at the end of the step submits. */
  onSubmit?: () => unknown;
  children: ReactNode;
}

/** What a step of the wizard asks. */
export function StepPage({ title, text, info, onSubmit, children }: StepPageProps) {
  return (
    <form
      className="StepPage"
      noValidate
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit?.();
      }}
    >
      {title && <h2 className="StepPage--title">{title}</h2>}
      {text && <p className="StepPage--text">{text}</p>}
      {children}
      {info && <DashedInfoBox {...info} />}
    </form>
  );
}
