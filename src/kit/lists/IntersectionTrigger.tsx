import type { ReactNode } from 'react';
import { useInView } from './useInView';

interface IntersectionTriggerProps {
  /** Runs each time the trigger comes into view. Without it nothing is watched. */
  onIntersect?: () => unknown;
  options?: { rootMargin?: string };
  children?: ReactNode;
}

/** Tells when the user has scrolled to a place, a little before it can be seen. */
export function IntersectionTrigger({ onIntersect, options, children }: IntersectionTriggerProps) {
  const ref = useInView(onIntersect, options?.rootMargin ?? '100px');
  return (
    <div ref={ref} className="IntersectionTrigger">
      {children}
    </div>
  );
}
