import type { ComponentPropsWithoutRef } from 'react';
import { classNames } from '../classNames';
import './MvIconButton.css';

export interface MvIconButtonProps extends Omit<ComponentPropsWithoutRef<'button'>, 'color'> {
  /** All but the default one need a primary or secondary colour. */
  variant?: 'default' | 'contained' | 'outlined' | 'filled';
  color?: 'default' | 'primary' | 'secondary';
  shape?: 'circle' | 'rounded';
  size?: 'small' | 'medium' | 'large';
}

/** A button around an icon. Without a text inside it needs an `aria-label`. */
export function MvIconButton({
  variant = 'default',
  color = 'default',
  shape = 'circle',
  size = 'medium',
  className,
  ...button
}: MvIconButtonProps) {
  return (
    <button
      type="button"
      {...button}
      className={classNames('MvIconButton', className)}
      data-variant={color === 'default' ? 'default' : variant}
      data-color={color}
      data-shape={shape}
      data-size={size}
    />
  );
}
