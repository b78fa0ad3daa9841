import { use, useState } from 'react';
import { LeavingContext } from '@/kit/page/LeavingContext';
import { CheckoutStore } from '../CheckoutStore';

/** Whether an action is running or the next page is still loading. The component must be an observer. */
export function useIsPressed(): boolean {
  const isLeaving = use(LeavingContext);
  return CheckoutStore.isBusy || isLeaving;
}

/**
 * Keeps the value that the user has confirmed with a click until the action has completed. The component must
 * be an observer.
 */
export function useValueAtPress<Value>(value: Value): Value {
  const isPressed = useIsPressed();
  const [lastValue, setLastValue] = useState(value);
  if (!isPressed && JSON.stringify(lastValue) !== JSON.stringify(value)) setLastValue(value);
  return isPressed ? lastValue : value;
}
