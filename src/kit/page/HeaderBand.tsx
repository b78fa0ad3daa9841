import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import './HeaderBand.css';

interface HeaderBandProps {
  children: ReactNode;
  className?: string;
}

export function HeaderBand({ children, className }: HeaderBandProps) {
  return <header className={classNames('HeaderBand', className)}>{children}</header>;
}
