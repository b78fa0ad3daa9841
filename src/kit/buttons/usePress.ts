import type { MouseEvent } from 'react';
import { useAction } from './useAction';

export interface PressProps {
  /** May answer a promise: until it settles the button is busy and takes no press. */
  onClick?: (event: MouseEvent<HTMLButtonElement>) => unknown;
  /** For an action that is also started elsewhere, such as by the Enter key of a form. */
  busy?: boolean;
}

/** What a button needs so that one press starts one action. */
export function usePress({ onClick, busy = false }: PressProps) {
  const action = useAction(onClick);
  const isBusy = busy || action.isBusy;

  const press = (event: MouseEvent<HTMLButtonElement>) => {
    // It would submit its form a second time.
    if (isBusy) event.preventDefault();
    else if (onClick) void action.run(event);
  };

  return { isBusy, pressable: { 'aria-busy': isBusy || undefined, onClick: press } };
}
