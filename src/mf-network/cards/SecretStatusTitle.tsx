import { KeyIcon } from '@/icons/KeyIcon';
import { secretColor } from '@/kit/secretColor';
import { colorNamed } from '@/kit/theme';
import type { SharingCardProps } from './SharingCardProps';
import './cardLines.css';

/** A group's title. The key behind it tells by its colour whether the shared log-in data work. */
export const SecretStatusTitle = ({
  title,
  secretStatus,
}: Pick<SharingCardProps, 'title' | 'secretStatus'>) => (
  <span className="CardLine">
    <span className="CardLine--text">{title}</span>
    {secretStatus && (
      <KeyIcon className="CardLine--badge" style={{ color: colorNamed(secretColor(secretStatus)) }} />
    )}
  </span>
);
