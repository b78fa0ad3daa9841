import { type ChangeEvent, type Ref, useState } from 'react';
import { selectOnPress } from '@/kit/fields/selectOnPress';
import { maskedText, rawValue, shownValue } from './maskedText';
import type { Mask } from './masks';
import type { TextElementProps } from './TextElement';

type TextInputMaskProps = Mask &
  Omit<TextElementProps, 'onChangeRef'> & {
    ref?: Ref<HTMLInputElement>;
  };

/** The longest amount that is still written out in digits. */
const LONGEST_AMOUNT = 12;

/** A text that keeps its form while it is typed: a card's number, a date, money with its currency. */
export function TextInputMask({ kind, options, value, onChange, onBlur, ...input }: TextInputMaskProps) {
  const mask = { kind, options } as Mask;
  const [typed, setTyped] = useState('');
  // The stored value lacks what the text may show: the plus of a phone number, a point that waits for its cents.
  const text = rawValue(mask, typed) === value ? typed : shownValue(mask, value);

  const change = (event: ChangeEvent<HTMLInputElement>) => {
    const { target } = event;
    const caret = maskedText(mask, target.value.slice(0, target.selectionStart ?? undefined)).length;
    target.value = maskedText(mask, target.value);
    target.setSelectionRange(caret, caret);
    setTyped(target.value);
    onChange?.(event, rawValue(mask, target.value));
  };

  const leave = () => {
    if (kind === 'money') setTyped('');
    onBlur?.();
  };

  const element = (
    <input
      {...(kind === 'money' && { maxLength: LONGEST_AMOUNT, ...selectOnPress })}
      {...input}
      type="text"
      value={text}
      onChange={change}
      onBlur={leave}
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
