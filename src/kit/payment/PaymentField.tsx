import { type ComponentPropsWithoutRef, use, useEffect, useEffectEvent, useRef } from 'react';
import { UNSAVED_INPUT } from '@/device/unsavedInput';
import { notRecorded } from '../notRecorded';
import { PaymentContext } from './PaymentScope';
import {
  createPaymentField,
  type PaymentElement,
  type PaymentFieldChange,
  type PaymentFieldName,
  type PaymentFieldOptions,
} from './paymentProvider';

interface PaymentFieldProps extends Pick<ComponentPropsWithoutRef<'div'>, 'id' | 'className' | 'style'> {
  name: PaymentFieldName;
  options: PaymentFieldOptions;
  onChange?: (change: PaymentFieldChange) => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** Input of the payment provider. Needs a `PaymentScope` around it. */
export function PaymentField({ name, options, onChange, onFocus, onBlur, ...place }: PaymentFieldProps) {
  const elements = use(PaymentContext);
  const container = useRef<HTMLDivElement>(null);
  const element = useRef<PaymentElement>(null);
  const current = useEffectEvent(() => options);
  const change = useEffectEvent((event: PaymentFieldChange) => {
    container.current?.toggleAttribute(UNSAVED_INPUT, !event.empty);
    onChange?.(event);
  });
  // The page gets no focus events from inside an iframe.
  const mark = (isFocused: boolean) => container.current?.toggleAttribute('data-focused', isFocused);
  const enter = useEffectEvent(() => {
    mark(true);
    onFocus?.();
  });
  const leave = useEffectEvent(() => {
    mark(false);
    onBlur?.();
  });

  useEffect(() => {
    if (!elements || !container.current) return;
    const created = createPaymentField(elements, name, current());
    created.on('change', change);
    created.on('focus', enter);
    created.on('blur', leave);
    created.mount(container.current);
    element.current = created;
    return () => {
      element.current = null;
      created.destroy();
    };
  }, [elements, name]);

  const changing = JSON.stringify(options);
  useEffect(() => element.current?.update(JSON.parse(changing)), [changing]);

  return <div {...notRecorded} {...place} ref={container} aria-busy={!elements || undefined} />;
}
