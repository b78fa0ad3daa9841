import type { ReactNode } from 'react';
import { MvIconButton, type MvIconButtonProps } from '@/kit/buttons/MvIconButton';
import type { ColorName } from '@/kit/theme';
import { Icon } from '../pictures/Icon';
import { buttonColors } from './buttonColors';

interface RoundIconButtonProps extends Pick<MvIconButtonProps, 'busy' | 'disabled' | 'aria-pressed'> {
  /** What it does, for who can't see the icon. */
  'aria-label': string;
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onPress?: MvIconButtonProps['onClick'];
  /** A name of the icon set, or an element. */
  icon?: ReactNode;
  color?: ColorName;
  outline?: boolean;
  /** In pixels. */
  size?: number;
  iconSize?: number;
  className?: string;
}

/** The kit's round button in any colour and size. */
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
