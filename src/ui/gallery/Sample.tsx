import type { ReactNode } from 'react';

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
      {children}
    </figure>
  );
}
