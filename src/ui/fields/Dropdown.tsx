import { observer } from 'mobx-react-lite';
import { useId } from 'react';
import { runtimeKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { valueAt } from '@/lib/valueAt';
import { AppShellStore } from '@/stores/AppShellStore';
import type { DropdownOption, DropdownSheet } from '@/stores/DropdownSheet';
import { Icon } from '../pictures/Icon';
import { Text } from '../text/Text';
import type { BoundStore } from './BoundStore';
import { FieldFrame, type FrameProps, titleIdOf, valueIdOf } from './FieldFrame';
import './Dropdown.css';

interface DropdownProps extends FrameProps {
  store?: BoundStore;
  /** Dotted path of the value in `store`. */
  entry?: string;
  data?: readonly DropdownOption[];
  /** A text key, or the text itself. */
  placeholder?: string;
  /** Colour name of a field that doesn't wear the usual ones. */
  color?: string;
  iconColor?: string;
  iconSize?: number;
  arrowStyle?: string;
  /** Class names of the row, in place of its usual height. */
  customStyle?: string;
  /** True for the whole field; or the outputs that can't be chosen. */
  disabled?: boolean | readonly unknown[];
  /** Runs after each choice. */
  callback?: () => void;
  /** Runs instead of opening and closing the options. */
  onToggleSelector?: () => void;
}

/** A choice whose options open in the app's one sheet. */
export const Dropdown = observer(function Dropdown(props: DropdownProps) {
  const { store, entry = '', data = [], placeholder, disabled, callback, onToggleSelector } = props;
  const { color, iconColor = color, iconSize = 20, arrowStyle, customStyle } = props;
  const { title, inject, tooltip, width, style, border, margin } = props;
  const id = useId();
  const current = valueAt(store, entry);
  const chosen = data.find(({ output }) => output !== undefined && output === current)?.input;
  const label = chosen ?? placeholder ?? '';

  const toggle = () => {
    const { dropdown } = AppShellStore;
    if (onToggleSelector) onToggleSelector();
    else if (dropdown.visible) AppShellStore.set('dropdown', { ...dropdown, visible: false });
    else AppShellStore.set('dropdown', { ...props, visible: true, onPressItem: choose });
  };

  const choose: DropdownSheet['onPressItem'] = (output, itemCallback) => {
    store?.set(entry, output);
    itemCallback?.();
    toggle();
    callback?.();
  };

  return (
    <FieldFrame
      title={title}
      inject={inject}
      tooltip={tooltip}
      width={width}
      border={border}
      margin={margin}
      style={style}
      controlId={id}
    >
      <button
        type="button"
        id={id}
        className={classNames('FieldBox Dropdown', color, customStyle)}
        data-colored={Boolean(color) || undefined}
        disabled={disabled === true}
        aria-haspopup="dialog"
        aria-labelledby={`${titleIdOf(id)} ${valueIdOf(id)}`}
        onClick={toggle}
      >
        <span id={valueIdOf(id)} className="Dropdown--label" data-empty={chosen === undefined || undefined}>
          <Text id={runtimeKey(label)} value={label} />
        </span>
        <Icon name="ios-arrow-down" color={iconColor} size={iconSize} style={arrowStyle} />
      </button>
    </FieldFrame>
  );
});
