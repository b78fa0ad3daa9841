import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import './ListItemCard.css';

type Slot = 'root' | 'title' | 'description' | 'startAdornment' | 'endAdornment';

interface ListItemCardProps {
  title?: ReactNode;
  description?: ReactNode;
  startAdornment?: ReactNode;
  endAdornment?: ReactNode;
  classes?: Partial<Record<Slot, string>>;
  isBusy?: boolean;
  onClick?: () => unknown;
}

export function ListItemCard({
  title,
  description,
  startAdornment,
  endAdornment,
  classes = {},
  isBusy = false,
  onClick,
}: ListItemCardProps) {
  const content = (
    <>
      {startAdornment && (
        <span className={classNames('ListItemCard--start', classes.startAdornment)}>{startAdornment}</span>
      )}
      <span className="ListItemCard--middle">
        <span className={classNames('ListItemCard--title', classes.title)}>{title}</span>
        {description && (
          <span className={classNames('ListItemCard--description', classes.description)}>{description}</span>
        )}
      </span>
      {endAdornment && (
        <span className={classNames('ListItemCard--end', classes.endAdornment)}>{endAdornment}</span>
      )}
    </>
  );
  const className = classNames('ListItemCard', classes.root);
  return onClick ? (
    <button type="button" className={className} aria-busy={isBusy || undefined} onClick={onClick}>
      {content}
    </button>
  ) : (
    <div className={className}>{content}</div>
  );
}
