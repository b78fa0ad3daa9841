import type { ReactNode } from 'react';
import { Drawn } from './Drawn';

interface SampleProps {
  /** What the sample shows, such as "busy". */
  name: string;
  children: ReactNode;
}

/** One component in one state, with its name above. */
export function Sample({ name, children }: SampleProps) {
  return (
    <figure className="Sample">
      <figcaption>{name}</figcaption>
      <Drawn>{children}</Drawn>
    </figure>
  );
}
