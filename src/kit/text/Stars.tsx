import type { CSSProperties } from 'react';
import { classNames } from '../classNames';
import './Stars.css';

interface StarsProps {
  /** From 0 to 5, to a tenth of a star. */
  value: number;
  /** Height of a star, in pixels. */
  size?: number;
  className?: string;
}

/** How somebody or something was rated. */
export function Stars({ value, size = 16, className }: StarsProps) {
  const shown = Math.round(Math.min(Math.max(value, 0), 5) * 10) / 10;
  const look = { '--star': `${size}px`, '--filled': `${shown * 20}%` } as CSSProperties;
  return (
    <span role="img" aria-label={`${shown} / 5`} className={classNames('Stars', className)} style={look} />
  );
}
