import { useState } from 'react';
import { CheckoutStore } from '../CheckoutStore';

/** What somebody has agreed to with a press stays on the page until that has ended, whatever holds by then. For observers. */
export function useAtPress<Value>(value: Value): Value {
  const { isBusy } = CheckoutStore;
  const [agreed, setAgreed] = useState(value);
  if (!isBusy && JSON.stringify(agreed) !== JSON.stringify(value)) setAgreed(value);
  return isBusy ? agreed : value;
}
