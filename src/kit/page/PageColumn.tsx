import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import { useIsWide } from '../hooks/useIsWide';
import { BackButton } from './topBar/BackButton';
import './PageColumn.css';

interface PageColumnProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  onBack?: () => void;
  /** Stands beside the title. */
  action?: ReactNode;
  /** As wide as the window allows, for cards side by side. Otherwise a width that reads well. */
  wide?: boolean;
  /** Up to the edges of the page: what stands in it looks after its own room. */
  fill?: boolean;
  children?: ReactNode;
}

/** What a page holds, one below the other. Wide screens have its title here, phones in their top bar. */
export function PageColumn({
  title,
  subtitle,
  onBack,
  action,
  wide = false,
  fill = false,
  children,
}: PageColumnProps) {
  const hasHead = useIsWide() && (title || onBack);
  return (
    <div className="PageColumn" data-wide={wide || fill || undefined} data-fill={fill || undefined}>
      {hasHead && (
        <div className={classNames('PageColumn--head', !title && 'PageColumn--untitled')}>
          {onBack && <BackButton onBack={onBack} />}
          <div className="PageColumn--titles">
            {title && <h1 className="PageColumn--title">{title}</h1>}
            {subtitle && <p className="PageColumn--subtitle">{subtitle}</p>}
          </div>
          {action}
        </div>
      )}
      {children}
    </div>
  );
}
