/*
 * Turns a size, a colour and an icon into an `MvIconButton`. A string icon is drawn by `Icon`,
 * while an element is rendered as it is and must bring its own size.
 */
import type { ReactNode } from 'react';
import { MvIconButton, type MvIconButtonProps } from '@/kit/buttons/MvIconButton';
import type { ColorName } from '@/kit/theme';
import { Icon } from '../pictures/Icon';
import { buttonColors } from './buttonColors';

interface RoundIconButtonProps extends Pick<MvIconButtonProps, 'busy' | 'disabled' | 'aria-pressed'> {
  'aria-label': string;
  /** While a returned promise is pending, the button is busy and ignores clicks. */
  onPress?: MvIconButtonProps['onClick'];
  /** Name from the icon set, or an element. */
  icon?: ReactNode;
  color?: ColorName;
  outline?: boolean;
  size?: number;
  /**
   * Half of `size` unless given, so the default button of 32 has an icon of 16.
   */
  iconSize?: number;
  className?: string;
}

export function RoundIconButton({
  onPress,
  icon = '',
  color = 'violet',
  outline = false,
  size = 32,
  iconSize = size / 2,
  className,
  ...button
}: RoundIconButtonProps) {
  // An omitted or empty `icon` shows the checkmark, whereas null leaves the button without an
  // icon.
  return (
    <MvIconButton
      {...button}
      variant={outline ? 'outlined' : 'contained'}
      color="primary"
      className={className}
      style={{ ...buttonColors(color), width: size, height: size }}
      onClick={onPress}
    >
      {typeof icon === 'string' ? <Icon name={icon || 'md-checkmark'} size={iconSize} /> : icon}
    </MvIconButton>
  );
}
