import type { ReactNode } from 'react';
import './Center.css';

export function Center({ children }: { children?: ReactNode }) {
  return <div className="Center">{children}</div>;
}
