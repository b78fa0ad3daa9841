import type { ReactNode } from 'react';
import { useIsOver } from '@/kit/countdown';
import './OfferPanel.css';

interface OfferPanelProps {
  color?: 'violet' | 'green' | 'red' | 'yellow';
  /** What it says. */
  text: ReactNode;
  /** When it is over, if anybody knows. */
  end?: number | undefined;
  /** Stands at the end of the row, on phones below the text. */
  children?: ReactNode;
}

/** Something on offer, in white on a coloured ground, until it is over. */
export function OfferPanel({ color = 'violet', text, end, children }: OfferPanelProps) {
  if (useIsOver(end)) return null;
  return (
    <section className="OfferPanel" data-color={color} data-end={end}>
      <div className="OfferPanel--text">{text}</div>
      {children}
    </section>
  );
}
