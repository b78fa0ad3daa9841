import type { ReactNode } from 'react';
import { CloseIcon } from '@/icons/CloseIcon';
import { LockIcon } from '@/icons/LockIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { useTexts } from '../useTexts';
import './TitledHeader.css';

interface TitledHeaderProps {
  title: string;
  icon?: ReactNode;
  /** Without this callback there is no close button. */
  onClose?: () => void;
}

export function TitledHeader({ title, icon = <LockIcon />, onClose }: TitledHeaderProps) {
  const { t } = useTexts();
  return (
    <div className="TitledHeader">
      <span className="TitledHeader--icon">{icon}</span>
      <h1 className="TitledHeader--title">{title}</h1>
      {onClose && (
        <MvIconButton aria-label={t('PinLogin.close')} onClick={onClose}>
          <CloseIcon />
        </MvIconButton>
      )}
    </div>
  );
}
