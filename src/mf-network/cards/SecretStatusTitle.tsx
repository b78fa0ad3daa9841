import { KeyIcon } from '@/icons/KeyIcon';
import { secretColor } from '@/kit/secretColor';
import { colorNamed } from '@/kit/theme';
import { useTexts } from '../useTexts';
import type { SharingCardProps } from './SharingCardProps';
import './cardLines.css';

/** A group's title. The key behind it tells whether the shared log-in data work, by its colour and its name. */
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
