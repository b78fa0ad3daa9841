/*
 * Icon button for going back, whose accessible name comes from the texts that the top bars share.
 */
import { ArrowBackIcon } from '@/icons/ArrowBackIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { classNames } from '@/kit/classNames';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { topBarTexts } from './topBarTexts';
import './BackButton.css';

interface BackButtonProps {
  /**
   * Called without the click event, so that a function with an optional parameter doesn't mistake
   * the event for its argument.
   */
  onBack: () => void;
  className?: string;
}

export function BackButton({ onBack, className }: BackButtonProps) {
  const { t } = useNamespacedTranslation('DesktopHeader', topBarTexts);
  return (
    <MvIconButton
      className={classNames('BackButton', className)}
      color="primary"
      aria-label={t('back')}
      onClick={() => onBack()}
    >
      <ArrowBackIcon />
    </MvIconButton>
  );
}
