import { type ChangeEvent, type Ref, useState } from 'react';
import { selectOnPress } from '@/kit/fields/selectOnPress';
import { displayValue, maskedText, rawValue } from './maskedText';
import type { Mask } from './masks';
import type { TextElementProps } from './TextElement';

type TextInputMaskProps = Mask &
  Omit<TextElementProps, 'onChangeRef'> & {
    ref?: Ref<HTMLInputElement>;
  };

/** Leaves room for words that are pasted with an amount. */
const MAX_AMOUNT_LENGTH = 100;

/** Input that formats its text while typing, such as a card number, a date or an amount. */
export function TextInputMask({ kind, options, value, onChange, onBlur, ...input }: TextInputMaskProps) {
  const mask = { kind, options } as Mask;
  const [typedText, setTypedText] = useState('');
  // Keeps the text as typed, because the stored value lacks parts of it, such as a trailing decimal
  // separator.
  const text = rawValue(mask, typedText) === value ? typedText : displayValue(mask, value);

  const change = (event: ChangeEvent<HTMLInputElement>) => {
    const { target } = event;
    const caret = maskedText(mask, target.value.slice(0, target.selectionStart ?? undefined)).length;
    target.value = maskedText(mask, target.value);
    target.setSelectionRange(caret, caret);
    setTypedText(target.value);
    onChange?.(event, rawValue(mask, target.value));
  };

  const handleBlur = () => {
    if (kind === 'money') setTypedText('');
    onBlur?.();
  };

  const element = (
    <input
      {...(kind === 'money' && { maxLength: MAX_AMOUNT_LENGTH, ...selectOnPress })}
      {...input}
      type="text"
      value={text}
      onChange={change}
      onBlur={handleBlur}
    />
  );
  if (kind === 'custom') return element;
  return (
    <>
      {text && <span className="TextInput--unit">{options.unit}</span>}
      {element}
    </>
  );
}
