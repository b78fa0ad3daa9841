import type { ReactNode } from 'react';
import { Badge } from '@/kit/text/Badge';
import { InlineBadge } from '@/kit/text/InlineBadge';

interface CounterBadgeProps {
  /** Anything but a number from 1 on shows no circle. */
  value?: unknown;
  children?: ReactNode;
  className?: string;
  /** Lets the circle follow the content instead of lying over its corner. */
  relative?: boolean;
  /** Of the circle, in pixels. */
  size?: number;
}

/** Counts something on the upper right corner of its content, up to 99. */
export function CounterBadge({ value, children, className, relative = false, size }: CounterBadgeProps) {
  const Frame = relative ? InlineBadge : Badge;
  const count = typeof value === 'number' && value >= 1 ? Math.min(Math.floor(value), 99) : undefined;
  return (
    <Frame badgeContent={count} color="secondary" size={size} className={className}>
      {children}
    </Frame>
  );
}
