import type { MouseEvent } from 'react';
import { useAction } from './useAction';

type Press = (event: MouseEvent<HTMLButtonElement>) => unknown;

export interface PressProps {
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onClick?: Press;
  /** Runs instead while the button is disabled or busy. */
  onPressDisabled?: Press;
  /** For an action that is also started elsewhere, such as by the Enter key of a form. */
  busy?: boolean;
  disabled?: boolean;
}

/** What a button needs so that one press starts one action. */
export function usePress({ onClick, onPressDisabled, busy = false, disabled = false }: PressProps) {
  const action = useAction(onClick);
  const isBusy = busy || action.isBusy;

  const press = (event: MouseEvent<HTMLButtonElement>) => {
    if (isBusy || disabled) {
      // It would submit its form a second time.
      event.preventDefault();
      onPressDisabled?.(event);
    } else if (onClick) void action.run(event);
  };

  // The browser keeps the presses of a disabled button to itself.
  const state = onPressDisabled ? { 'aria-disabled': disabled || undefined } : { disabled };
  return { isBusy, pressable: { ...state, 'aria-busy': isBusy || undefined, onClick: press } };
}
