import type { ReactNode } from 'react';
import { DashedInfoBox } from '@/kit/messages/DashedInfoBox';
import { guardClicks } from '@/kit/overlays/clickGuard';
import './StepPage.css';

interface StepPageProps {
  title?: ReactNode;
  text?: ReactNode;
  info?: { title: ReactNode; body: ReactNode };
  /** Called by the submit button and by Enter in a field. */
  onSubmit?: () => unknown;
  children: ReactNode;
}

/** Most pages have a button in the same position, so a double tap would also press the one of the next page. */
export function StepPage({ title, text, info, onSubmit, children }: StepPageProps) {
  return (
    <form
      ref={guardClicks}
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
