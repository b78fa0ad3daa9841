import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { FlatButton, type FlatButtonProps } from '@/kit/buttons/FlatButton';
import type { PressProps } from '@/kit/buttons/usePress';
import type { ColorName } from '@/kit/theme';
import { ToastStore } from '@/stores/ToastStore';
import { type Checks, useChecks } from '../fields/stopped';
import { Icon } from '../pictures/Icon';
import { Text, type TextValues } from '../text/Text';
import { buttonColors } from './buttonColors';
import { copying } from './copying';

type Given = Omit<FlatButtonProps, 'title' | 'color' | 'variant' | 'startIcon' | 'onClick'>;

export interface ButtonProps extends Given, Checks {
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
}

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
  const isChecked = useChecks({ entries, validators, store });
  const press: PressProps['onClick'] = (event) =>
    isChecked(event.currentTarget) ? onPress?.(event) : ToastStore.error('Button.press');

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
