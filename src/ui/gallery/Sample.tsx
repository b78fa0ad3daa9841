import type { ReactNode } from 'react';
import { Drawn } from './Drawn';

interface SampleProps {
  /** State of the component, such as "busy". */
  name: string;
  children: ReactNode;
}

export function Sample({ name, children }: SampleProps) {
  return (
    <figure className="Sample">
      <figcaption>{name}</figcaption>
      <Drawn>{children}</Drawn>
    </figure>
  );
}
