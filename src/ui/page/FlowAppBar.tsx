import type { ReactNode } from 'react';
import { AlertIcon } from '@/icons/AlertIcon';
import { ArrowBackIcon } from '@/icons/ArrowBackIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { IconButton } from '../buttons/IconButton';
import { Container, type ContainerProps } from './Container';
import type { FlowVariant } from './PageLayout';
import './FlowAppBar.css';

interface FlowAppBarProps {
  title: ReactNode;
  onClickBack?: () => void;
  variant?: FlowVariant;
  maxWidth?: ContainerProps['maxWidth'];
}

const colors = { error: 'red', success: 'violet', default: 'black' };

/** Offered to features: the top bar of a flow's page. Its colour and mark say how the flow stands. */
export function FlowAppBar({ title, onClickBack, variant = 'default', maxWidth = false }: FlowAppBarProps) {
  return (
    <>
      <header className={`FlowAppBar ${colors[variant]}`}>
        <Container maxWidth={maxWidth} className="FlowAppBar--toolbar">
          {onClickBack && (
            <IconButton name="IconName.back" className="FlowAppBar--back" onClick={onClickBack}>
              <ArrowBackIcon />
            </IconButton>
          )}
          <h1 className="FlowAppBar--title">{title}</h1>
          {variant === 'error' && <AlertIcon />}
          {variant === 'success' && <CheckCircleIcon />}
        </Container>
      </header>
      <div className="FlowAppBar--spacer" />
    </>
  );
}
