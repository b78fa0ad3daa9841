import { KeyIcon } from '@/icons/KeyIcon';
import { secretColor } from '@/kit/secretColor';
import { colorNamed } from '@/kit/theme';
import { useTexts } from '../useTexts';
import type { SharingCardProps } from './SharingCardProps';
import './cardLines.css';

/** Title of a group, with a key icon whose colour shows whether the shared credentials work. */
export function SecretStatusTitle({ title, secretStatus }: Pick<SharingCardProps, 'title' | 'secretStatus'>) {
  const { t } = useTexts();
  return (
    <span className="CardLine">
      <span className="CardLine--text">{title}</span>
      {secretStatus && (
        <KeyIcon
          className="CardLine--badge"
          style={{ color: colorNamed(secretColor(secretStatus)) }}
          aria-label={t(`SharingCard.secret-${secretStatus}`)}
        />
      )}
    </span>
  );
}
