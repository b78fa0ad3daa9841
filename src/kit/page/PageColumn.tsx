import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import { useIsWide } from '../hooks/useIsWide';
import { BackButton } from './topBar/BackButton';
import './PageColumn.css';

interface PageColumnProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  onBack?: () => void;
  action?: ReactNode;
  /** Uses the width of the window, for cards side by side. By default the width suits reading. */
  wide?: boolean;
  /** Uses the full width without any padding. The content brings its own. */
  fill?: boolean;
  children?: ReactNode;
}

/** Main column of a page. It contains the title on wide screens only, as phones have it in the top bar. */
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
