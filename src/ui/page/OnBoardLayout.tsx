import type { ReactNode } from 'react';
import { useLocalTranslations } from '@/i18n/useLocalTranslations';
import { ArrowBackIcon } from '@/icons/ArrowBackIcon';
import { FlatButton, type FlatButtonProps } from '@/kit/buttons/FlatButton';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { useGoBack } from '@/kit/page/useGoBack';
import { IconButton } from '../buttons/IconButton';
import { Logo } from './Logo';
import { navigationTexts } from './navigationTexts';
import { WELCOME_STEPS } from './welcomeSteps';
import './OnBoardLayout.css';

interface OnBoardLayoutProps {
  title: ReactNode;
  description?: ReactNode;
  children: ReactNode;
  onClick?: FlatButtonProps['onClick'];
  disabled?: boolean;
  /** Defaults to "Continue". */
  buttonText?: ReactNode;
  buttonVariant?: FlatButtonProps['variant'];
  noButton?: boolean;
  /** Index of the numbered step. Without it, no step dots are shown. */
  step?: 0 | 1 | 2;
  /** Content below the main button. */
  stepperChildren?: ReactNode;
  hasBack?: boolean;
}

/** Layout of an onboarding page: title, content, and a footer with the main button that is always visible. */
export function OnBoardLayout({
  title,
  description,
  children,
  onClick,
  disabled,
  buttonText,
  buttonVariant = 'contained',
  noButton = false,
  step,
  stepperChildren,
  hasBack = false,
}: OnBoardLayoutProps) {
  const { t } = useLocalTranslations('Navigation', navigationTexts);
  const goBack = useGoBack();
  const steps = WELCOME_STEPS.filter(isRouteOpen);

  return (
    <main className="OnBoardLayout">
      <header className="OnBoardLayout--header">
        {hasBack && (
          <IconButton name="IconName.back" className="OnBoardLayout--back" onClick={goBack}>
            <ArrowBackIcon />
          </IconButton>
        )}
        <Logo />
        <h1>{title}</h1>
        {description && <p>{description}</p>}
      </header>
      <div className="OnBoardLayout--content">{children}</div>
      <footer className="OnBoardLayout--footer">
        {!noButton && (
          <FlatButton variant={buttonVariant} fullWidth disabled={disabled} onClick={onClick}>
            {buttonText ?? t('continue')}
          </FlatButton>
        )}
        {stepperChildren}
        {step !== undefined && (
          <div className="OnBoardLayout--dots" role="img" aria-label={`${step + 1} / ${steps.length}`}>
            {steps.map((path, index) => (
              <i key={path} data-active={index === step || undefined} />
            ))}
          </div>
        )}
      </footer>
    </main>
  );
}
