import type { MouseEvent } from 'react';
import { useAction } from './useAction';

type PressHandler = (event: MouseEvent<HTMLButtonElement>) => unknown;

export interface PressProps {
  /** If it returns a promise, the button is busy and ignores presses until the promise settles. */
  onClick?: PressHandler;
  /** Called instead of `onClick` while the button is disabled or busy. */
  onPressDisabled?: PressHandler;
  /** Set this while the action is running, if it can also be started elsewhere, e.g. by the Enter key. */
  busy?: boolean;
  disabled?: boolean;
}

export function usePress({ onClick, onPressDisabled, busy = false, disabled = false }: PressProps) {
  const action = useAction(onClick);
  const isBusy = busy || action.isBusy;

  const press = (event: MouseEvent<HTMLButtonElement>) => {
    if (isBusy || disabled) {
      // Keeps a submit button from submitting its form.
      event.preventDefault();
      onPressDisabled?.(event);
    } else if (onClick) void action.run(event);
  };

  // `aria-disabled` buttons still fire click events, which `onPressDisabled` needs.
  const disabledProps = onPressDisabled ? { 'aria-disabled': disabled || undefined } : { disabled };
  return { isBusy, pressable: { ...disabledProps, 'aria-busy': isBusy || undefined, onClick: press } };
}
