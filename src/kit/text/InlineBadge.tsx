import { classNames } from '../classNames';
import { Badge, type BadgeProps } from './Badge';
import './InlineBadge.css';

export function InlineBadge({ className, classes = {}, ...badge }: BadgeProps) {
  return (
    <Badge
      {...badge}
      className={classNames('InlineBadge', className)}
      classes={{ badge: classNames('InlineBadge--mark', classes.badge) }}
    />
  );
}
