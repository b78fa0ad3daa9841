import type { MouseEvent, ReactNode } from 'react';
import { Spinner } from '@/kit/buttons/Spinner';
import { useAction } from '@/kit/buttons/useAction';
import { Icon } from './Icon';
import { Touchable } from './Touchable';
import './RoundIconButton.css';

export interface RoundIconButtonProps {
  /** What it does, for who can't see the icon. */
  'aria-label': string;
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onPress?: (event: MouseEvent<HTMLDivElement>) => unknown;
  /** A name of the icon set, or an element. */
  icon?: ReactNode;
  /** Colour names of the app's style sheet. */
  color?: string;
  iconColor?: string;
  outline?: boolean;
  /** In pixels. */
  size?: number;
  iconSize?: number;
  disabled?: boolean;
  style?: string;
}

export function RoundIconButton({
  'aria-label': label,
  onPress,
  icon = '',
  color = 'violet',
  outline = false,
  iconColor = outline ? color : 'white',
  size = 32,
  iconSize,
  disabled = false,
  style = '',
}: RoundIconButtonProps) {
  const press = useAction(onPress);
  const drawing =
    typeof icon === 'string' ? (
      <Icon name={icon || 'md-checkmark'} color={iconColor} size={iconSize ?? size / 2} />
    ) : (
      icon
    );
  return (
    <Touchable
      aria-label={label}
      aria-busy={press.isBusy || undefined}
      style={`RoundIconButton ${outline ? `outlined b-${color}` : `bg-${color}`} ${style}`.trim()}
      animated={{ width: size, height: size }}
      disabled={disabled || press.isBusy}
      onPress={press.run}
    >
      {press.isBusy ? (
        <span className={iconColor}>
          <Spinner size={(iconSize ?? size) / 2} />
        </span>
      ) : (
        drawing
      )}
    </Touchable>
  );
}
