import type { ComponentPropsWithRef } from 'react';
import { classNames } from '../classNames';
import { Spinner } from './Spinner';
import { type PressProps, usePress } from './usePress';
import './MvIconButton.css';

export interface MvIconButtonProps
  extends Omit<ComponentPropsWithRef<'button'>, 'onClick' | 'disabled' | 'color'>,
    PressProps {
  /** Has no effect without a `color`. */
  variant?: 'default' | 'contained' | 'outlined' | 'filled';
  color?: 'default' | 'primary' | 'secondary';
  shape?: 'circle' | 'rounded';
  size?: 'small' | 'medium' | 'large';
}

/** Icon button. Needs an `aria-label` unless it contains text. */
export function MvIconButton({
  variant = 'default',
  color = 'default',
  shape = 'circle',
  size = 'medium',
  onClick,
  onPressDisabled,
  busy,
  disabled,
  className,
  children,
  ...button
}: MvIconButtonProps) {
  const { isBusy, pressable } = usePress({ onClick, onPressDisabled, busy, disabled });
  return (
    <button
      type="button"
      {...button}
      {...pressable}
      className={classNames('MvIconButton', className)}
      data-variant={color === 'default' ? 'default' : variant}
      data-color={color}
      data-shape={shape}
      data-size={size}
    >
      {isBusy ? <Spinner size={16} /> : children}
    </button>
  );
}
