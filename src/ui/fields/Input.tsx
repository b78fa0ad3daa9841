import { observer } from 'mobx-react-lite';
import { useId, useRef, useState } from 'react';
import { classNames } from '@/kit/classNames';
import { HelpText } from '@/kit/fields/HelpText';
import { valueAt } from '@/lib/valueAt';
import { Button, type ButtonProps } from '../buttons/Button';
import { TextButton } from '../buttons/TextButton';
import { Text } from '../text/Text';
import type { BoundStore } from './BoundStore';
import { FieldFrame, type FrameProps } from './FieldFrame';
import type { TextElement } from './TextElement';
import { TextInput, type TextInputProps } from './TextInput';
import { type FieldRules, Validator } from './Validator';
import './Input.css';

type Passed =
  | 'placeholder'
  | 'type'
  | 'mask'
  | 'textarea'
  | 'stripe'
  | 'stripeOptions'
  | 'min'
  | 'max'
  | 'dateOptions'
  | 'disabled'
  | 'readOnly'
  | 'autoFocus'
  | 'autoComplete'
  | 'maxLength'
  | 'id'
  | 'onClick';

export interface InputProps extends FrameProps, Pick<TextInputProps, Passed> {
  store: BoundStore;
  /** Dotted path of the value in `store`. */
  entry: string;
  validator?: FieldRules;
  textCase?: 'uppercase' | 'lowercase';
  /** Texts that are offered while somebody types. */
  hint?: readonly unknown[];
  /** Beside the field. */
  button?: ButtonProps;
  /** Runs after each change that somebody types. */
  callback?: () => void;
  /** Colour name of a field that doesn't wear the usual ones, such as "white" on a ground of colour. */
  color?: string;
  placeholderStyle?: string;
  disabledStyle?: string;
  /** Somebody has tried to go on: a message shows although the field has the focus. */
  isAsked?: boolean;
}

const HINTS_FROM = 3;
const MOST_HINTS = 5;

function hintsFor(typed: string, texts: readonly unknown[]): string[] {
  if (typed.length < HINTS_FROM) return [];
  return texts
    .filter((text) => typeof text === 'string')
    .filter((text) => text.toLowerCase().includes(typed.toLowerCase()))
    .sort((one, other) => one.length - other.length)
    .slice(0, MOST_HINTS);
}

function inCase(value: unknown, textCase: InputProps['textCase']): unknown {
  if (textCase === 'uppercase') return String(value).toUpperCase();
  return textCase === 'lowercase' ? String(value).toLowerCase() : value;
}

/** A field for text, a date, a city or a card, whose value stands in a store. */
export const Input = observer(function Input({
  store,
  entry,
  validator,
  textCase,
  hint,
  button,
  callback,
  color,
  placeholderStyle,
  disabledStyle,
  isAsked = false,
  style,
  title,
  inject,
  tooltip,
  width,
  border,
  margin,
  id,
  ...input
}: InputProps) {
  const ownId = useId();
  const inputId = id ?? ownId;
  const element = useRef<TextElement>(null);
  const [isFocused, setFocused] = useState(false);
  const [hints, setHints] = useState<string[]>([]);

  const value = valueAt(store, entry);
  const message = Validator.exec(validator, store, entry, true);
  const isWrong = typeof message === 'object' && Boolean(value) && (!isFocused || isAsked);
  const isQuiet = !input.stripe && (!value || input.disabled);

  const write = (next: unknown, text = '') => {
    store.set(entry, inCase(next, textCase));
    if (hint) setHints(hintsFor(text, hint));
    callback?.();
  };

  const takeHint = (text: string) => {
    store.set(entry, text);
    setHints([]);
    element.current?.focus();
  };

  return (
    <FieldFrame
      title={title}
      inject={inject}
      tooltip={tooltip}
      width={width}
      border={border}
      margin={margin}
      style={classNames('Input', style)}
      controlId={inputId}
    >
      <div className="Input--row">
        <div
          className={classNames('FieldBox', color)}
          data-colored={Boolean(color) || undefined}
          data-focused={isFocused || undefined}
          data-error={isWrong || undefined}
          data-disabled={input.disabled || undefined}
        >
          <TextInput
            {...input}
            id={inputId}
            value={value}
            style={isQuiet ? classNames(disabledStyle, placeholderStyle) : undefined}
            aria-invalid={isWrong || undefined}
            aria-describedby={`${inputId}-message`}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            onChange={({ target }, rawValue) =>
              write(rawValue === undefined ? target.value : rawValue, target.value)
            }
            onPick={(choice) => write(choice instanceof Date ? choice : (choice?.name ?? ''))}
            onChangeRef={element}
          />
        </div>
        {button && (
          <Button
            color="white"
            {...button}
            textStyle="ts14"
            style={classNames('Input--button', button.style)}
          />
        )}
      </div>
      {hints.length > 0 && (
        <div className="Input--hints">
          {hints.map((text) => (
            <TextButton
              key={text}
              value={text}
              style="Input--hint"
              // The field keeps the focus, and a phone its keyboard.
              onMouseDown={(event) => event.preventDefault()}
              onPress={() => takeHint(text)}
            />
          ))}
        </div>
      )}
      <HelpText id={`${inputId}-message`}>
        {isWrong && (
          <span className={classNames('HelpText--error', color)}>
            <Text id={message.id} inject={message.inject} />
          </span>
        )}
      </HelpText>
    </FieldFrame>
  );
});
