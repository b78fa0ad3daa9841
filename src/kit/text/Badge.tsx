import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import './Badge.css';

export interface BadgeProps {
  /** A count of 0 hides the badge, and counts above 99 are shown as "99+". */
  badgeContent?: ReactNode;
  color?: 'default' | 'primary' | 'secondary' | 'error';
  invisible?: boolean;
  size?: number;
  children?: ReactNode;
  className?: string;
  classes?: { badge?: string };
}

/** Adds a count or a word to the upper right corner of its content. */
export function Badge({
  badgeContent,
  color = 'default',
  invisible = badgeContent === 0 || badgeContent === undefined || badgeContent === null,
  size,
  children,
  className,
  classes = {},
}: BadgeProps) {
  return (
    <span className={classNames('Badge', className)}>
      {children}
      {!invisible && (
        <span
          className={classNames('Badge--mark', classes.badge)}
          data-color={color}
          style={size ? { minWidth: size, height: size, lineHeight: `${size}px` } : undefined}
        >
          {Number(badgeContent) > 99 ? '99+' : badgeContent}
        </span>
      )}
    </span>
  );
}
