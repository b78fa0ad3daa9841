import type { MouseEvent, ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Spinner } from '@/kit/buttons/Spinner';
import { useAction } from '@/kit/buttons/useAction';
import { classNames } from '@/kit/classNames';
import { ToastStore } from '@/stores/ToastStore';
import { type FieldRules, Validator } from '../fields/Validator';
import { Icon } from '../pictures/Icon';
import { Text, type TextValues } from '../text/Text';
import { Touchable, type TouchableProps } from './Touchable';
import './Button.css';

export interface ButtonProps extends Omit<TouchableProps, 'title' | 'color'> {
  /** Key of the label; `children` take its place without one. */
  title?: TextKey;
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onPress?: (event: MouseEvent<HTMLDivElement>) => unknown;
  /** For an action that is also started elsewhere, such as by the Enter key of a form. */
  busy?: boolean;
  /** A colour name of the app's style sheet. */
  color?: string;
  outline?: boolean;
  /** Of the icon and the spinner, in pixels. */
  size?: number;
  position?: string;
  align?: string;
  radius?: string;
  disabledStyle?: string;
  textStyle?: string;
  iconStyle?: string;
  /** A name of the icon set, or an element. */
  icon?: ReactNode;
  inject?: TextValues;
  /** Keeps the label as it is written. */
  lower?: boolean;
  append?: ReactNode;
  /** The fields that must be valid before the press counts: their paths in `store`, and the rules of each. */
  entries?: readonly string[];
  validators?: readonly FieldRules[];
  store?: object;
}

/** Every field is checked, so that each can show what is wrong with it. */
const areValid = ({ entries, validators, store }: Pick<ButtonProps, 'entries' | 'validators' | 'store'>) =>
  !(entries && validators && store) ||
  entries.map((entry, index) => Validator.exec(validators[index], store, entry)).every(Boolean);

const lightColors = ['white', 'light-gray'];

export function Button({
  title,
  children,
  onPress,
  disabled = false,
  busy = false,
  color = 'violet',
  outline = false,
  size = 20,
  position = 'rp',
  align = 'jcc',
  radius = 'br1',
  disabledStyle = 'o50',
  style,
  textStyle,
  iconStyle = 'mr2',
  icon,
  inject,
  lower = false,
  append,
  entries,
  validators,
  store,
  ...touchable
}: ButtonProps) {
  const action = useAction(onPress);
  const isBusy = busy || action.isBusy;
  const isDisabled = disabled || isBusy;

  const labelColor = outline ? color : lightColors.includes(color) ? 'violet' : 'white';
  const ownsColor = !(isDisabled && disabledStyle.includes('b-'));
  const classes = classNames(
    style,
    position,
    'fr aic',
    align,
    radius,
    outline && 'bw1',
    ownsColor && `${outline ? 'b' : 'bg'}-${color}`,
    isDisabled ? disabledStyle : 'enabled',
    'Button',
  );

  const press = (event: MouseEvent<HTMLDivElement>) =>
    areValid({ entries, validators, store }) ? action.run(event) : ToastStore.error('Button.press');

  return (
    <Touchable
      {...touchable}
      style={classes}
      disabled={isDisabled}
      aria-busy={isBusy || undefined}
      onPress={press}
    >
      {isBusy && (
        <span className={classNames('Button--wait', labelColor)}>
          <Spinner size={size} />
        </span>
      )}
      <span className={classNames('Button--content', labelColor, isBusy && 'o0')}>
        {typeof icon === 'string' ? <Icon name={icon} size={size} style={iconStyle} /> : icon}
        {title ? (
          <Text
            id={title}
            value={title}
            inject={inject}
            casing={lower ? undefined : 'upper'}
            style={classNames('tac fw500', textStyle)}
          />
        ) : (
          children
        )}
      </span>
      {append}
    </Touchable>
  );
}
