import type { ReactNode } from 'react';

export const IconRow = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <p className="IconRow">
    {icon}
    <span>{children}</span>
  </p>
);
