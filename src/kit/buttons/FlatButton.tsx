/*
 * Renders a button that leaves clicks and its busy and disabled states to usePress, and passes its
 * looks to the stylesheet as data attributes. While busy, a spinner is added and the label stays
 * in place.
 */
import type { ComponentPropsWithRef, ReactNode } from 'react';
import { classNames } from '../classNames';
import { Spinner } from './Spinner';
import { type PressProps, usePress } from './usePress';
import './FlatButton.css';

/**
 * The native onClick and disabled give way to those of PressProps, and the native color to the two
 * names below.
 */
export interface FlatButtonProps
  extends Omit<ComponentPropsWithRef<'button'>, 'onClick' | 'disabled' | 'color'>,
    PressProps {
  variant?: 'text' | 'outlined' | 'contained';
  color?: 'primary' | 'secondary';
  size?: 'small' | 'large';
  fullWidth?: boolean;
  startIcon?: ReactNode;
  endIcon?: ReactNode;
}

export function FlatButton({
  variant = 'text',
  color = 'primary',
  size = 'large',
  fullWidth = false,
  startIcon,
  endIcon,
  onClick,
  onPressDisabled,
  busy,
  disabled,
  className,
  children,
  ...button
}: FlatButtonProps) {
  // The result is spread after the caller's props and wins over them, while type comes before
  // them, so a caller can still pass "submit".
  const { isBusy, pressable } = usePress({ onClick, onPressDisabled, busy, disabled });
  return (
    <button
      type="button"
      {...button}
      {...pressable}
      className={classNames('FlatButton', className)}
      data-variant={variant}
      data-color={color}
      data-size={size}
      data-full-width={fullWidth || undefined}
    >
      <span className="FlatButton--label">
        {startIcon}
        {children}
        {endIcon}
      </span>
      {isBusy && (
        <span className="FlatButton--wait">
          <Spinner size={20} />
        </span>
      )}
    </button>
  );
}
