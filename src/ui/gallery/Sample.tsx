/*
 * Frames a piece of the gallery in a captioned figure; the error boundary encloses only the
 * children, so the caption outlives their failure.
 */
import type { ReactNode } from 'react';
import { SampleErrorBoundary } from './SampleErrorBoundary';

interface SampleProps {
  /** State of the component, such as "busy". */
  name: string;
  children: ReactNode;
}

export function Sample({ name, children }: SampleProps) {
  return (
    <figure className="Sample">
      <figcaption>{name}</figcaption>
      <SampleErrorBoundary>{children}</SampleErrorBoundary>
    </figure>
  );
}
