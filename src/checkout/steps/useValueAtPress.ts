import { use, useState } from 'react';
import { LeavingContext } from '@/kit/page/LeavingContext';
import { CheckoutStore } from '../CheckoutStore';

/** Whether a press is being carried out, or has led on to a page that can't be shown yet. For observers. */
export function useIsPressed(): boolean {
  const isLeaving = use(LeavingContext);
  return CheckoutStore.isBusy || isLeaving;
}

/** What somebody has agreed to with a press stays on the page until that has ended, whatever holds by then. For observers. */
export function useValueAtPress<Value>(value: Value): Value {
  const isPressed = useIsPressed();
  const [agreed, setAgreed] = useState(value);
  if (!isPressed && JSON.stringify(agreed) !== JSON.stringify(value)) setAgreed(value);
  return isPressed ? agreed : value;
}
