import type { ReactNode } from 'react';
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

/** Something on offer, in white on a coloured ground. */
export const OfferPanel = ({ color = 'violet', text, end, children }: OfferPanelProps) => (
  <section className="OfferPanel" data-color={color} data-end={end}>
    <div className="OfferPanel--text">{text}</div>
    {children}
  </section>
);
