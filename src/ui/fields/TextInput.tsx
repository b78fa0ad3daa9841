import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { DateInput, type DateOptions } from './DateInput';
import { maskNamed } from './masks';
import { PaymentInput, type PaymentInputProps } from './PaymentInput';
import { type Place, PlaceInput } from './PlaceInput';
import { TextArea } from './TextArea';
import type { TextElementProps } from './TextElement';
import { TextInputMask } from './TextInputMask';
import './TextInput.css';

export interface TextInputProps extends Omit<TextElementProps, 'inputMode'> {
  /** "date", "city", "number-pad" for digits, or an HTML input type. */
  type?: string;
  /** Name of a mask, such as "cvc" or "currency.EUR". */
  mask?: string;
  textarea?: boolean;
  /** Field of the payment provider. The app has no access to its content. */
  stripe?: PaymentInputProps['field'];
  stripeOptions?: PaymentInputProps['options'];
  min?: DateOptions['min'];
  max?: DateOptions['max'];
  dateOptions?: DateOptions;
  /** Called with the chosen date or place, or with undefined when the place is cleared. */
  onPick?: (choice: Date | Place | undefined) => void;
}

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
  onChange,
  onChangeRef,
  ...args
}: TextInputProps) {
  const placeholder =
    args.placeholder && (LanguageStore.get(runtimeKey(args.placeholder)) || args.placeholder);
  const allProps = { ...args, placeholder, className: classNames('TextInput', args.className) };
  const { id, className, style, value, disabled, onFocus, onBlur } = allProps;
  const pickerProps = { id, className, style, value, placeholder, disabled, onFocus, onBlur };

  if (stripe) return <PaymentInput {...pickerProps} field={stripe} options={stripeOptions} />;
  if (type === 'date')
    return <DateInput {...pickerProps} min={min} max={max} {...dateOptions} onPick={onPick} />;
  // The placeholder is never empty, because the style sheet detects empty fields by `:placeholder-shown`.
  const textProps = {
    ...allProps,
    placeholder: placeholder || ' ',
    // iPhones replace words that they don't know, such as a surname, whatever `spellCheck` says.
    autoCorrect: args.spellCheck === false ? 'off' : undefined,
  };
  if (type === 'city') return <PlaceInput {...textProps} onPick={onPick} />;
  const ref = onChangeRef as Ref<HTMLInputElement>;
  const knownMask = mask && maskNamed(mask);
  if (knownMask) return <TextInputMask {...knownMask} {...textProps} onChange={onChange} ref={ref} />;
  if (textarea) return <TextArea {...textProps} onChange={onChange} onChangeRef={onChangeRef} />;

  const isNumber = type === 'number-pad';
  return (
    <input
      {...textProps}
      ref={ref}
      type={isNumber ? 'text' : type}
      inputMode={isNumber ? 'numeric' : undefined}
      min={min as string}
      max={max as string}
      value={String(value ?? '')}
      onChange={onChange}
    />
  );
});
