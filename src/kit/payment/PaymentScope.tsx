import { createContext, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { keepAsking } from '@/lib/keepAsking';
import {
  createPaymentElements,
  loadPaymentProvider,
  type PaymentElements,
  type PaymentProvider,
} from './paymentProvider';

export const PaymentContext = createContext<PaymentElements | undefined>(undefined);

interface PaymentScopeProps {
  /** Gets the client that can act on the fields inside. */
  onReady?: (provider: PaymentProvider) => void;
  children: ReactNode;
}

/** Holds together the payment fields inside it: one card, or one bank account. */
export function PaymentScope({ onReady, children }: PaymentScopeProps) {
  const [elements, setElements] = useState<PaymentElements>();
  const open = useEffectEvent((provider: PaymentProvider) => {
    setElements(createPaymentElements(provider));
    onReady?.(provider);
  });

  useEffect(() => keepAsking(loadPaymentProvider, open), []);

  return <PaymentContext value={elements}>{children}</PaymentContext>;
}
