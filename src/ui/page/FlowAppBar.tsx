import type { ReactNode } from 'react';
import { ArrowBackIcon } from '@/icons/ArrowBackIcon';
import { IconButton } from '../buttons/IconButton';
import { Container, type ContainerProps } from './Container';
import { FlowTitle } from './FlowTitle';
import type { FlowVariant } from './PageLayout';
import './FlowAppBar.css';

interface FlowAppBarProps {
  title: ReactNode;
  onClickBack?: () => void;
  variant?: FlowVariant;
  maxWidth?: ContainerProps['maxWidth'];
}

export function FlowAppBar({ title, onClickBack, variant, maxWidth = false }: FlowAppBarProps) {
  return (
    <>
      <header className="FlowAppBar">
        <Container maxWidth={maxWidth} className="FlowAppBar--toolbar">
          {onClickBack && (
            <IconButton name="IconName.back" className="FlowAppBar--back" onClick={onClickBack}>
              <ArrowBackIcon />
            </IconButton>
          )}
          <h1 className="FlowAppBar--title">
            <FlowTitle variant={variant}>{title}</FlowTitle>
          </h1>
        </Container>
      </header>
      <div className="FlowAppBar--spacer" />
    </>
  );
}
