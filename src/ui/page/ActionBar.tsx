import type { ReactNode } from 'react';
import { classNames } from '@/kit/classNames';
import './ActionBar.css';

interface ActionBarProps {
  className?: string | undefined;
  children: ReactNode;
}

/** Main action at the end of a page. On phones it sticks to the bottom of the screen. */
export const ActionBar = ({ className, children }: ActionBarProps) => (
  <div className={classNames('ActionBar', className)}>{children}</div>
);
