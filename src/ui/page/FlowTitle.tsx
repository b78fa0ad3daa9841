import type { ReactNode } from 'react';
import { AlertIcon } from '@/icons/AlertIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import type { FlowVariant } from './PageLayout';
import './FlowTitle.css';

interface FlowTitleProps {
  variant?: FlowVariant;
  children: ReactNode;
}

/** The title of a flow's page on wide screens. Its colour and mark say how the flow stands. */
export const FlowTitle = ({ variant = 'default', children }: FlowTitleProps) => (
  <span className="FlowTitle" data-variant={variant}>
    <span>{children}</span>
    {variant === 'error' && <AlertIcon />}
    {variant === 'success' && <CheckCircleIcon />}
  </span>
);
