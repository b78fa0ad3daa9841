import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import './PageHeader.css';

interface PageHeaderProps {
  children: ReactNode;
  className?: string;
}

/** The band at the top of a page, for its bars. */
export function PageHeader({ children, className }: PageHeaderProps) {
  return <header className={classNames('PageHeader', className)}>{children}</header>;
}
