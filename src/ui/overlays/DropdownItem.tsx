import type { ReactNode } from 'react';
import { runtimeKey } from '@/i18n/Texts';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';
import './DropdownItem.css';

interface DropdownItemProps {
  /** A text key, or the text itself. */
  input: string;
  /** A name of the icon set, or an element. */
  icon?: ReactNode;
  isActive: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function DropdownItem({ input, icon, isActive, disabled, onPress }: DropdownItemProps) {
  return (
    <button
      type="button"
      className="DropdownItem"
      aria-pressed={isActive}
      disabled={disabled}
      onClick={onPress}
    >
      {typeof icon === 'string' ? <Icon name={icon} /> : icon}
      <span className="DropdownItem--label">
        <Text id={runtimeKey(input)} value={input} />
      </span>
      <Icon name={`md-radio-button-${isActive ? 'on' : 'off'}`} color="violet" />
    </button>
  );
}
