import type { ReactNode } from 'react';
import './Center.css';

/** Its content stands in the middle of the place that its parent gives. */
export function Center({ children }: { children?: ReactNode }) {
  return <div className="Center">{children}</div>;
}
