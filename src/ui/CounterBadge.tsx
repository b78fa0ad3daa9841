import type { CSSProperties, ReactNode } from 'react';
import { View } from './View';
import './CounterBadge.css';

interface CounterBadgeProps {
  /** Anything but a number from 1 on shows no circle. */
  value?: unknown;
  children?: ReactNode;
  style?: string;
  /** Lets the circle follow the content instead of lying over its corner. */
  relative?: boolean;
  /** Of the circle, in pixels. */
  size?: number;
}

/** Counts something on the upper right corner of its content, up to 99. */
export function CounterBadge({
  value,
  children,
  style = '',
  relative = false,
  size = 18,
}: CounterBadgeProps) {
  return (
    <View style={`rp ${style}`.trim()}>
      {children}
      {typeof value === 'number' && value >= 1 && (
        <span
          className="CounterBadge"
          data-relative={relative || undefined}
          style={{ '--size': `${size}px` } as CSSProperties}
        >
          {Math.min(Math.floor(value), 99)}
        </span>
      )}
    </View>
  );
}
