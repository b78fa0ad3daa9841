import type { ReactNode } from 'react';
import { VerifiedIcon } from '@/icons/VerifiedIcon';
import { classNames } from '../classNames';
import { type OwnTexts, useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { PlainTooltip } from '../overlays/PlainTooltip';
import './MvVerifiedBadge.css';

interface MvVerifiedBadgeProps {
  /** `custom` leaves the size of the shield to `className`. */
  size?: 'small' | 'default' | 'large' | 'sharingCard' | 'custom';
  /** Shape of the content. On a round one, the shield moves inwards from the corner. */
  overlap?: 'rectangle' | 'circle';
  invisible?: boolean;
  children?: ReactNode;
  className?: string;
}

const texts: OwnTexts = {
  en: { verified: 'This user has successfully verified an identity document.' },
  it: { verified: 'Questo utente ha verificato con successo un documento di identità.' },
  es: { verified: 'Este usuario ha verificado con éxito un documento de identidad' },
  pt: { verified: 'Este usuário verificou com sucesso um documento de identidade.' },
};

/** Adds a shield to the lower right corner of its content, for users with a verified identity. */
export function MvVerifiedBadge({
  size = 'sharingCard',
  overlap = 'rectangle',
  invisible = false,
  children,
  className,
}: MvVerifiedBadgeProps) {
  const { t } = useNamespacedTranslation('VerifiedBadge', texts);
  const text = t('verified');
  return (
    <span className="MvVerifiedBadge">
      {children}
      {!invisible && (
        <PlainTooltip
          content={text}
          className={classNames('MvVerifiedBadge--shield', className)}
          data-size={size}
          data-overlap={overlap}
        >
          <VerifiedIcon className="MvVerifiedBadge--icon" aria-label={text} />
        </PlainTooltip>
      )}
    </span>
  );
}
