import type { ReactNode } from 'react';

/** A line with a small icon in front. */
export const IconRow = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <p className="IconRow">
    {icon}
    <span>{children}</span>
  </p>
);
