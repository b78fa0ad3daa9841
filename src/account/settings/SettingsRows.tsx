import type { ComponentType, ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import type { IconProps } from '@/icons/IconFrame';
import { AppLink } from '@/ui/buttons/AppLink';
import { Text } from '@/ui/text/Text';
import './SettingsRows.css';

export interface SettingsRow {
  name: TextKey;
  Icon?: ComponentType<IconProps>;
  /** Content at the end of the row. */
  description?: ReactNode;
  /** Route, external link or click handler. At most one of them. */
  to?: string;
  href?: string;
  onPress?: () => void;
}

function Row({ name, Icon, description, to, href, onPress }: SettingsRow) {
  const content = (
    <>
      {Icon && <Icon className="SettingsRows--icon" />}
      <Text id={name} className="SettingsRows--name" />
      {description && <span className="SettingsRows--description">{description}</span>}
      {(to || href) && <ChevronRightIcon className="SettingsRows--arrow" />}
    </>
  );
  if (to) return <AppLink to={to}>{content}</AppLink>;
  if (href) {
    return (
      <a href={href} target="_blank" rel="noopener">
        {content}
      </a>
    );
  }
  if (!onPress) return <div>{content}</div>;
  return (
    <button type="button" onClick={onPress}>
      {content}
    </button>
  );
}

export const SettingsRows = ({ rows }: { rows: readonly SettingsRow[] }) => (
  <ul className="SettingsRows">
    {rows.map((row) => (
      <li key={row.name}>
        <Row {...row} />
      </li>
    ))}
  </ul>
);
