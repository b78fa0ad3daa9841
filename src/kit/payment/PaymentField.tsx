import { type ComponentPropsWithoutRef, use, useEffect, useEffectEvent, useRef } from 'react';
import { UNSAVED_INPUT_ATTRIBUTE } from '@/device/unsavedInput';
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
export function PaymentField({ name, options, onChange, onFocus, onBlur, ...attributes }: PaymentFieldProps) {
  const elements = use(PaymentContext);
  const container = useRef<HTMLDivElement>(null);
  const element = useRef<PaymentElement>(null);
  const currentOptions = useEffectEvent(() => options);
  const handleChange = useEffectEvent((event: PaymentFieldChange) => {
    container.current?.toggleAttribute(UNSAVED_INPUT_ATTRIBUTE, !event.empty);
    onChange?.(event);
  });
  // The page gets no focus events from inside an iframe.
  const markFocused = (isFocused: boolean) => container.current?.toggleAttribute('data-focused', isFocused);
  const handleFocus = useEffectEvent(() => {
    markFocused(true);
    onFocus?.();
  });
  const handleBlur = useEffectEvent(() => {
    markFocused(false);
    onBlur?.();
  });

  useEffect(() => {
    if (!elements || !container.current) return;
    const newElement = createPaymentField(elements, name, currentOptions());
    newElement.on('change', handleChange);
    newElement.on('focus', handleFocus);
    newElement.on('blur', handleBlur);
    newElement.mount(container.current);
    element.current = newElement;
    return () => {
      element.current = null;
      newElement.destroy();
    };
  }, [elements, name]);

  const serializedOptions = JSON.stringify(options);
  useEffect(() => element.current?.update(JSON.parse(serializedOptions)), [serializedOptions]);

  return <div {...notRecorded} {...attributes} ref={container} aria-busy={!elements || undefined} />;
}
