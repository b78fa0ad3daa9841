import { createContext, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { sleep } from '@/services/sleep';
import {
  createPaymentElements,
  loadPaymentProvider,
  type PaymentElements,
  type PaymentProvider,
} from './paymentProvider';

const BEFORE_NEXT_TRY_MS = 5000;

export const PaymentContext = createContext<PaymentElements | undefined>(undefined);

interface PaymentScopeProps {
  /** Gets the client that can act on the fields inside. */
  onReady?: (provider: PaymentProvider) => void;
  children: ReactNode;
}

/** Holds together the payment fields inside it: one card, or one bank account. */
export function PaymentScope({ onReady, children }: PaymentScopeProps) {
  const [elements, setElements] = useState<PaymentElements>();
  const tell = useEffectEvent((provider: PaymentProvider) => onReady?.(provider));

  useEffect(() => {
    let isShown = true;
    const open = async () => {
      // Without its fields nobody can pay, so a failure is no reason to stop asking.
      while (isShown) {
        const provider = await loadPaymentProvider().catch(console.warn);
        if (provider && isShown) {
          setElements(createPaymentElements(provider));
          tell(provider);
          return;
        }
        await sleep(BEFORE_NEXT_TRY_MS);
      }
    };
    void open();
    return () => {
      isShown = false;
    };
  }, []);

  return <PaymentContext value={elements}>{children}</PaymentContext>;
}
