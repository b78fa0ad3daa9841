import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { FlatButton, type FlatButtonProps } from '@/kit/buttons/FlatButton';
import type { PressProps } from '@/kit/buttons/usePress';
import type { ColorName } from '@/kit/theme';
import { ToastStore } from '@/stores/ToastStore';
import { type FieldRules, Validator } from '../fields/Validator';
import { Icon } from '../pictures/Icon';
import { Text, type TextValues } from '../text/Text';
import { buttonColors } from './buttonColors';
import { copying } from './copying';

type Given = Omit<FlatButtonProps, 'title' | 'color' | 'variant' | 'startIcon' | 'onClick'>;

export interface ButtonProps extends Given {
  /** Key of the label; `children` take its place without one. */
  title?: TextKey;
  inject?: TextValues;
  /** Keeps the label as it is written. */
  lower?: boolean;
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onPress?: PressProps['onClick'];
  color?: ColorName;
  outline?: boolean;
  /** A name of the icon set, or an element. */
  icon?: ReactNode;
  /** A text that every press copies. */
  clipboard?: string;
  /** The fields that must be valid before the press counts: their paths in `store`, and the rules of each. */
  entries?: readonly string[];
  validators?: readonly FieldRules[];
  store?: object;
}

/** Every field is checked, so that each can show what is wrong with it. */
const areValid = ({ entries, validators, store }: Pick<ButtonProps, 'entries' | 'validators' | 'store'>) =>
  !(entries && validators && store) ||
  entries.map((entry, index) => Validator.exec(validators[index], store, entry)).every(Boolean);

/** The kit's button, with a text key for its label and the fields that it sends. */
export function Button({
  title,
  inject,
  lower = false,
  children,
  onPress,
  onPressDisabled,
  color = 'violet',
  outline = false,
  icon,
  clipboard,
  entries,
  validators,
  store,
  style,
  ...button
}: ButtonProps) {
  const press: PressProps['onClick'] = (event) =>
    areValid({ entries, validators, store }) ? onPress?.(event) : ToastStore.error('Button.press');

  return (
    <FlatButton
      {...button}
      variant={outline ? 'outlined' : 'contained'}
      style={{ ...buttonColors(color), ...style }}
      startIcon={typeof icon === 'string' ? <Icon name={icon} size={20} /> : icon}
      onClick={copying(clipboard, press)}
      onPressDisabled={copying(clipboard, onPressDisabled)}
    >
      {title ? (
        <Text id={title} value={title} inject={inject} casing={lower ? undefined : 'upper'} />
      ) : (
        children
      )}
    </FlatButton>
  );
}
