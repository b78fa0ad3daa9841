import type { ReactNode } from 'react';
import './PhonePage.css';

/** A page that only phones have: one column, as high as the screen. */
export const PhonePage = ({ children }: { children: ReactNode }) => (
  <main className="PhonePage">{children}</main>
);
