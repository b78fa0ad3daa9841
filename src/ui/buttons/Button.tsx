import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { FlatButton, type FlatButtonProps } from '@/kit/buttons/FlatButton';
import type { PressProps } from '@/kit/buttons/usePress';
import type { ColorName } from '@/kit/theme';
import { ToastStore } from '@/stores/ToastStore';
import { type FieldChecks, useFieldChecks } from '../fields/fieldChecks';
import { Icon } from '../pictures/Icon';
import { Text, type TextValues } from '../text/Text';
import { buttonColors } from './buttonColors';
import { withCopy } from './copying';

type InheritedProps = Omit<FlatButtonProps, 'title' | 'color' | 'variant' | 'startIcon' | 'onClick'>;

export interface ButtonProps extends InheritedProps, FieldChecks {
  /** Text key of the label. Without one, `children` are shown. */
  title?: TextKey;
  inject?: TextValues;
  /** Keeps the label's casing instead of converting it to upper case. */
  lower?: boolean;
  /** While a returned promise is pending, the button is busy and ignores clicks. */
  onPress?: PressProps['onClick'];
  color?: ColorName;
  outline?: boolean;
  /** Name from the icon set, or an element. */
  icon?: ReactNode;
  /** Text to copy on each click. */
  clipboard?: string;
}

/** Button with a translated label. With `entries`, it validates these form fields before `onPress` runs. */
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
  const isChecked = useFieldChecks({ entries, validators, store });
  const press: PressProps['onClick'] = (event) =>
    isChecked(event.currentTarget) ? onPress?.(event) : ToastStore.error('Button.press');

  return (
    <FlatButton
      {...button}
      variant={outline ? 'outlined' : 'contained'}
      style={{ ...buttonColors(color), ...style }}
      startIcon={typeof icon === 'string' ? <Icon name={icon} size={20} /> : icon}
      onClick={withCopy(clipboard, press)}
      onPressDisabled={withCopy(clipboard, onPressDisabled)}
    >
      {title ? (
        <Text id={title} value={title} inject={inject} casing={lower ? undefined : 'upper'} />
      ) : (
        children
      )}
    </FlatButton>
  );
}
