import type { ReactNode } from 'react';
import { MvIconButton, type MvIconButtonProps } from '@/kit/buttons/MvIconButton';
import { classNames } from '@/kit/classNames';
import { Icon } from '../pictures/Icon';

interface RoundIconButtonProps extends Pick<MvIconButtonProps, 'disabled'> {
  /** What it does, for who can't see the icon. */
  'aria-label': string;
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onPress?: MvIconButtonProps['onClick'];
  /** A name of the icon set, or an element. */
  icon?: ReactNode;
  /** Colour names of the app's style sheet. */
  color?: string;
  iconColor?: string;
  outline?: boolean;
  /** In pixels. */
  size?: number;
  iconSize?: number;
  style?: string;
}

/** The kit's round button in any colour and size. */
export function RoundIconButton({
  onPress,
  icon = '',
  color = 'violet',
  outline = false,
  iconColor = outline ? color : 'white',
  size = 32,
  iconSize = size / 2,
  style,
  ...button
}: RoundIconButtonProps) {
  return (
    <MvIconButton
      {...button}
      variant={outline ? 'outlined' : 'filled'}
      color="primary"
      className={classNames(`${outline ? 'b' : 'bg'}-${color}`, iconColor, style)}
      style={{ width: size, height: size }}
      onClick={onPress}
    >
      {typeof icon === 'string' ? <Icon name={icon || 'md-checkmark'} size={iconSize} /> : icon}
    </MvIconButton>
  );
}
