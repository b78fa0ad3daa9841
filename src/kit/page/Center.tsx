import type { ReactNode } from 'react';
import './Center.css';

/** Centres its content in the space of the parent. */
export function Center({ children }: { children?: ReactNode }) {
  return <div className="Center">{children}</div>;
}
