import type { ReactNode } from 'react';
import { useIsExpired } from '@/kit/countdown';
import './OfferPanel.css';

interface OfferPanelProps {
  color?: 'violet' | 'green' | 'red' | 'yellow';
  text: ReactNode;
  /** Expiry time, if known. */
  end?: number | undefined;
  /** Rendered after the text; on phones below it. */
  children?: ReactNode;
}

/** Coloured banner for an offer. Disappears when the offer expires. */
export function OfferPanel({ color = 'violet', text, end, children }: OfferPanelProps) {
  if (useIsExpired(end)) return null;
  return (
    <section className="OfferPanel" data-color={color} data-end={end}>
      <div className="OfferPanel--text">{text}</div>
      {children}
    </section>
  );
}
