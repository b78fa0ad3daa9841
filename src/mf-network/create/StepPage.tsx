import type { ReactNode } from 'react';
import { DashedInfoBox } from '@/kit/messages/DashedInfoBox';
import './StepPage.css';

interface StepPageProps {
  title?: ReactNode;
  text?: ReactNode;
  info?: { title: ReactNode; body: ReactNode };
  /** Called by the submit button and by Enter in a field. */
  onSubmit?: () => unknown;
  children: ReactNode;
}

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
