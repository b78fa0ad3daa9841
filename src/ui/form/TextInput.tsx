import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { DateInput, type DateOptions } from './DateInput';
import { maskNamed } from './masks';
import { PaymentInput, type PaymentInputProps } from './PaymentInput';
import { type Place, PlaceInput } from './PlaceInput';
import { TextArea } from './TextArea';
import type { TextElementProps } from './TextElement';
import { TextInputMask } from './TextInputMask';
import './TextInput.css';

export interface TextInputProps extends Omit<TextElementProps, 'inputMode'> {
  /** "date", "city", "number-pad" for digits, or a type of the browser's. */
  type?: string;
  /** The name of a mask, such as "cvc" or "currency.EUR". */
  mask?: string;
  textarea?: boolean;
  /** A field of the payment provider, which keeps what is typed to itself. */
  stripe?: PaymentInputProps['field'];
  stripeOptions?: PaymentInputProps['options'];
  min?: DateOptions['min'];
  max?: DateOptions['max'];
  dateOptions?: DateOptions;
  /** Gets the chosen date or place; nothing when the place is taken back. */
  onPick?: (choice: Date | Place | undefined) => void;
}

/** The element that fits what is to be typed. */
export const TextInput = observer(function TextInput({
  type = 'text',
  mask,
  textarea = false,
  stripe,
  stripeOptions,
  min,
  max,
  dateOptions,
  onPick,
  ...element
}: TextInputProps) {
  const { style, inline, value, onChange, onChangeRef, ...input } = {
    ...element,
    placeholder:
      element.placeholder && (LanguageStore.get(runtimeKey(element.placeholder)) || element.placeholder),
  };
  const { id, placeholder, disabled, onFocus, onBlur } = input;
  const chosen = { id, style, inline, value, placeholder, disabled, onFocus, onBlur };

  if (stripe) return <PaymentInput {...chosen} field={stripe} options={stripeOptions} />;
  if (type === 'date') return <DateInput {...chosen} min={min} max={max} {...dateOptions} onPick={onPick} />;
  if (type === 'city') return <PlaceInput {...input} {...chosen} onPick={onPick} />;

  const known = mask && maskNamed(mask);
  const ref = onChangeRef as Ref<HTMLInputElement>;
  const typed = { ...input, style, inline, value, onChange };
  if (known) return <TextInputMask {...known} {...typed} ref={ref} />;
  if (textarea) return <TextArea {...typed} onChangeRef={onChangeRef} />;
  return (
    <input
      {...input}
      ref={ref}
      type={type === 'number-pad' ? 'text' : type}
      inputMode={type === 'number-pad' ? 'numeric' : undefined}
      min={min as string}
      max={max as string}
      className={style}
      style={inline}
      value={String(value ?? '')}
      onChange={onChange}
    />
  );
});
