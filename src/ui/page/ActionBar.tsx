import type { ReactNode } from 'react';
import { classNames } from '@/kit/classNames';
import './ActionBar.css';

interface ActionBarProps {
  className?: string | undefined;
  children: ReactNode;
}

/** The one thing to do on a page, as its last part: phones keep it in sight at the foot of the screen. */
export const ActionBar = ({ className, children }: ActionBarProps) => (
  <div className={classNames('ActionBar', className)}>{children}</div>
);
