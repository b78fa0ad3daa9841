import type { ReactNode } from 'react';
import { InlineBadge } from '../text/InlineBadge';
import './BadgeListItem.css';

interface BadgeListItemProps {
  title?: ReactNode;
  body?: ReactNode;
  badge?: ReactNode;
  action?: ReactNode;
}

export function BadgeListItem({ title, body, badge, action }: BadgeListItemProps) {
  return (
    <div className="BadgeListItem">
      <div className="BadgeListItem--texts">
        <InlineBadge badgeContent={badge} className="BadgeListItem--title">
          {title}
        </InlineBadge>
        <div className="BadgeListItem--body">{body}</div>
      </div>
      {action}
    </div>
  );
}
