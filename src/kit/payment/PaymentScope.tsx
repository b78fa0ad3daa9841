import type { StripeElements } from '@stripe/stripe-js';
import { createContext, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { createPaymentElements, loadPaymentProvider, type PaymentClient } from './paymentProvider';

export const PaymentContext = createContext<StripeElements | undefined>(undefined);

interface PaymentScopeProps {
  /** Called with the provider's client once it has loaded. Returns a cleanup function. */
  onReady?: (client: PaymentClient) => () => void;
  /** Called whenever the provider can't be loaded. Another attempt follows. */
  onFailure?: () => void;
  children: ReactNode;
}

/** Groups the payment fields of one card or bank account. */
export function PaymentScope({ onReady, onFailure, children }: PaymentScopeProps) {
  const [client, setClient] = useState<PaymentClient>();
  const notifyReady = useEffectEvent((loadedClient: PaymentClient) => onReady?.(loadedClient));
  const load = useEffectEvent(() =>
    loadPaymentProvider().catch((failure) => {
      onFailure?.();
      throw failure;
    }),
  );

  useEffect(
    () =>
      retryUntilAnswered(
        () => load(),
        (provider) => setClient({ provider, elements: createPaymentElements(provider) }),
      ),
    [],
  );
  useEffect(() => (client ? notifyReady(client) : undefined), [client]);

  return <PaymentContext value={client?.elements}>{children}</PaymentContext>;
}
