import type { ReactNode } from 'react';
import { classNames } from '@/kit/classNames';
import './Container.css';

const widths = { xs: 444, sm: 600, md: 960, lg: 1280, xl: 1920 };

export interface ContainerProps {
  maxWidth?: keyof typeof widths | false;
  disableGutters?: boolean;
  className?: string;
  children?: ReactNode;
}

export function Container({ maxWidth = 'lg', disableGutters = false, className, children }: ContainerProps) {
  return (
    <div
      className={classNames('Container', className)}
      data-gutters={!disableGutters}
      style={{ maxWidth: maxWidth ? widths[maxWidth] : undefined }}
    >
      {children}
    </div>
  );
}
