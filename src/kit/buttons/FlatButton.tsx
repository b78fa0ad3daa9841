import type { ComponentPropsWithoutRef, MouseEvent, ReactNode } from 'react';
import { classNames } from '../classNames';
import { Spinner } from './Spinner';
import { useAction } from './useAction';
import './FlatButton.css';

export interface FlatButtonProps extends Omit<ComponentPropsWithoutRef<'button'>, 'onClick' | 'color'> {
  variant?: 'text' | 'outlined' | 'contained';
  color?: 'primary' | 'secondary';
  size?: 'small' | 'large';
  fullWidth?: boolean;
  startIcon?: ReactNode;
  endIcon?: ReactNode;
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onClick?: (event: MouseEvent<HTMLButtonElement>) => unknown;
  /** For an action that is also started elsewhere, such as by the Enter key of a form. */
  busy?: boolean;
}

export function FlatButton({
  variant = 'text',
  color = 'primary',
  size = 'large',
  fullWidth = false,
  startIcon,
  endIcon,
  onClick,
  busy = false,
  className,
  children,
  ...button
}: FlatButtonProps) {
  const press = useAction(onClick);
  const isBusy = busy || press.isBusy;

  const pressOnce = (event: MouseEvent<HTMLButtonElement>) => {
    // It would submit its form a second time.
    if (isBusy) event.preventDefault();
    else if (onClick) press.run(event);
  };

  return (
    <button
      type="button"
      {...button}
      className={classNames('FlatButton', className)}
      data-variant={variant}
      data-color={color}
      data-size={size}
      data-full-width={fullWidth || undefined}
      aria-busy={isBusy || undefined}
      onClick={pressOnce}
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
