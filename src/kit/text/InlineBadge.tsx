import { classNames } from '../classNames';
import { Badge, type BadgeProps } from './Badge';
import './InlineBadge.css';

/** Marks its content with a badge behind its right end, on the same line. */
export function InlineBadge({ className, classes = {}, ...badge }: BadgeProps) {
  return (
    <Badge
      {...badge}
      className={classNames('InlineBadge', className)}
      classes={{ badge: classNames('InlineBadge--mark', classes.badge) }}
    />
  );
}
