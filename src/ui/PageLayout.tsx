import type { ComponentPropsWithoutRef } from 'react';
import { useLocalTranslations } from '@/i18n/useLocalTranslations';
import { Spinner } from '@/kit/buttons/Spinner';
import { useAction } from '@/kit/buttons/useAction';
import { Container, type ContainerProps } from './Container';
import { navigationTexts } from './navigationTexts';
import './PageLayout.css';

export type FlowVariant = 'error' | 'success' | 'default';

export interface PageLayoutProps
  extends Omit<ComponentPropsWithoutRef<'button'>, 'onClick'>,
    Pick<ContainerProps, 'maxWidth' | 'disableGutters'> {
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onClick?: () => unknown;
  variant?: FlowVariant;
  /** Shows a second button that goes back. */
  onBack?: () => void;
  wrapperClass?: string;
}

/** The buttons of a step in a flow: on, and back. */
export function PageLayout({
  children,
  variant,
  onBack,
  maxWidth = 'sm',
  disableGutters,
  wrapperClass,
  onClick,
  disabled,
  ...button
}: PageLayoutProps) {
  const { t } = useLocalTranslations('Navigation', navigationTexts);
  const { run, isBusy } = useAction(onClick);
  return (
    <Container className={wrapperClass} maxWidth={maxWidth} disableGutters={disableGutters}>
      <button
        type="button"
        {...button}
        className="PageLayout--continue"
        data-variant={variant}
        disabled={disabled || isBusy}
        aria-busy={isBusy || undefined}
        onClick={() => run()}
      >
        {isBusy ? <Spinner /> : (children ?? t('continue'))}
      </button>
      {onBack && (
        <button type="button" className="PageLayout--back" data-variant={variant} onClick={onBack}>
          {t('back')}
        </button>
      )}
    </Container>
  );
}
