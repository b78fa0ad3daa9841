import type { ReactNode } from 'react';
import { VerifiedIcon } from '@/icons/VerifiedIcon';
import { classNames } from '../classNames';
import { type OwnTexts, useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { PlainTooltip } from '../overlays/PlainTooltip';
import './MvVerifiedBadge.css';

interface MvVerifiedBadgeProps {
  /** Any other size leaves the shield's measures to `className`. */
  size?: 'small' | 'default' | 'large' | 'sharingCard' | 'custom';
  /** The form of the content: on a round one the shield moves in from the corner. */
  overlap?: 'rectangle' | 'circle';
  invisible?: boolean;
  children?: ReactNode;
  /** Class of the shield. */
  className?: string;
}

const texts: OwnTexts = {
  en: { verified: 'This user has successfully verified an identity document.' },
  it: { verified: 'Questo utente ha verificato con successo un documento di identità.' },
  es: { verified: 'Este usuario ha verificado con éxito un documento de identidad' },
  pt: { verified: 'Este usuário verificou com sucesso um documento de identidade.' },
};

/** A shield on the lower right of its content, for who has shown an identity document. */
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
