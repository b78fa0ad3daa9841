import type { ReactNode } from 'react';
import { BackButton } from './topBar/BackButton';
import './PageColumn.css';

interface PageColumnProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  onBack?: () => void;
  /** As wide as the window allows, for cards side by side. Otherwise a width that reads well. */
  wide?: boolean;
  children?: ReactNode;
}

/** What a page holds, one below the other. Wide screens have its title here, phones in their top bar. */
export const PageColumn = ({ title, subtitle, onBack, wide = false, children }: PageColumnProps) => (
  <div className="PageColumn" data-wide={wide || undefined}>
    {(title || onBack) && (
      <div className="PageColumn--head">
        {onBack && <BackButton onBack={onBack} />}
        <div>
          {title && <h1 className="PageColumn--title">{title}</h1>}
          {subtitle && <p className="PageColumn--subtitle">{subtitle}</p>}
        </div>
      </div>
    )}
    {children}
  </div>
);
