import type { StripeElements } from '@stripe/stripe-js';
import { createContext, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { createPaymentElements, loadPaymentProvider, type PaymentClient } from './paymentProvider';

export const PaymentContext = createContext<StripeElements | undefined>(undefined);

interface PaymentScopeProps {
  /** Gets the client that can act on the fields inside; gives back what to do when they go. */
  onReady?: (client: PaymentClient) => () => void;
  children: ReactNode;
}

/** Holds together the payment fields inside it: one card, or one bank account. */
export function PaymentScope({ onReady, children }: PaymentScopeProps) {
  const [client, setClient] = useState<PaymentClient>();
  const tell = useEffectEvent((ready: PaymentClient) => onReady?.(ready));

  useEffect(
    () =>
      retryUntilAnswered(loadPaymentProvider, (provider) =>
        setClient({ provider, elements: createPaymentElements(provider) }),
      ),
    [],
  );
  useEffect(() => (client ? tell(client) : undefined), [client]);

  return <PaymentContext value={client?.elements}>{children}</PaymentContext>;
}
