import type { ReactNode } from 'react';
import { AlertIcon } from '@/icons/AlertIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import type { FlowVariant } from './PageLayout';
import './FlowTitle.css';

interface FlowTitleProps {
  variant?: FlowVariant;
  children: ReactNode;
}

/** Title of a page in a flow. Colour and icon show its status. */
export const FlowTitle = ({ variant = 'default', children }: FlowTitleProps) => (
  <span className="FlowTitle" data-variant={variant}>
    <span>{children}</span>
    {variant === 'error' && <AlertIcon />}
    {variant === 'success' && <CheckCircleIcon />}
  </span>
);
