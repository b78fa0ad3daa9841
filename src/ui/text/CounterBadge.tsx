import type { ReactNode } from 'react';
import { Badge } from '@/kit/text/Badge';
import { InlineBadge } from '@/kit/text/InlineBadge';

interface CounterBadgeProps {
  /** The badge is only shown for numbers from 1 on. */
  value?: unknown;
  children?: ReactNode;
  className?: string;
  /** Places the badge after the content instead of over its corner. */
  relative?: boolean;
  size?: number;
}

/** Badge with a count of up to 99 on the upper right corner of its content. */
export function CounterBadge({ value, children, className, relative = false, size }: CounterBadgeProps) {
  const Frame = relative ? InlineBadge : Badge;
  const count = typeof value === 'number' && value >= 1 ? Math.min(Math.floor(value), 99) : undefined;
  return (
    <Frame badgeContent={count} color="secondary" size={size} className={className}>
      {children}
    </Frame>
  );
}
