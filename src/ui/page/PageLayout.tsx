import type { ComponentProps } from 'react';
import { useLocalTranslations } from '@/i18n/useLocalTranslations';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { Container, type ContainerProps } from './Container';
import { navigationTexts } from './navigationTexts';
import './PageLayout.css';

export type FlowVariant = 'error' | 'success' | 'default';

export interface PageLayoutProps
  extends Omit<ComponentProps<typeof FlatButton>, 'variant' | 'color'>,
    Pick<ContainerProps, 'maxWidth' | 'disableGutters'> {
  variant?: FlowVariant;
  onBack?: () => void;
  wrapperClass?: string;
}

/** Continue and back buttons of a step in a flow. */
export function PageLayout({
  children,
  variant,
  onBack,
  maxWidth = 'sm',
  disableGutters,
  wrapperClass,
  ...button
}: PageLayoutProps) {
  const { t } = useLocalTranslations('Navigation', navigationTexts);
  const color = variant === 'success' ? 'primary' : 'secondary';
  return (
    <Container className={wrapperClass} maxWidth={maxWidth} disableGutters={disableGutters}>
      <FlatButton {...button} variant="contained" color={color} fullWidth>
        {children ?? t('continue')}
      </FlatButton>
      {onBack && (
        <FlatButton color={color} fullWidth className="PageLayout--back" onClick={() => onBack()}>
          {t('back')}
        </FlatButton>
      )}
    </Container>
  );
}
