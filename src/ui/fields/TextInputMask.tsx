import { type ChangeEvent, type ComponentProps, type Ref, useState } from 'react';
import { maskedText, rawValue, shownValue } from './maskedText';
import type { Mask } from './masks';
import type { TextElementProps } from './TextElement';

type TextInputMaskProps = Mask &
  Omit<TextElementProps, 'onChangeRef'> & {
    ref?: Ref<HTMLInputElement>;
  };

/** The longest amount that is still written out in digits. */
const LONGEST_AMOUNT = 12;

let isFirstPress = false;

/** The press that comes to an amount selects it, as the Tab key does: what is typed takes its place. The next one corrects it. */
const selecting: Pick<ComponentProps<'input'>, 'onPointerDown' | 'onClick'> = {
  onPointerDown: ({ currentTarget }) => {
    isFirstPress = document.activeElement !== currentTarget;
  },
  onClick: ({ currentTarget }) => {
    if (isFirstPress) currentTarget.select();
  },
};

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
      {...(kind === 'money' && { maxLength: LONGEST_AMOUNT, ...selecting })}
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
