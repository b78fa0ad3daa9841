import { observer } from 'mobx-react-lite';
import { useId, useRef, useState } from 'react';
import { helperIdOf } from '@/kit/fields/OutlinedField';
import { valueAt } from '@/lib/valueAt';
import { Button, type ButtonProps } from '../buttons/Button';
import { TextButton } from '../buttons/TextButton';
import { Text } from '../text/Text';
import type { BoundStore } from './BoundStore';
import { FieldFrame, type FrameProps } from './FieldFrame';
import { failedRule } from './fieldChecks';
import type { TextElement } from './TextElement';
import { TextInput, type TextInputProps } from './TextInput';
import { type FieldRules, Validator } from './Validator';
import './Input.css';

type InheritedProps = Omit<
  TextInputProps,
  'value' | 'onChange' | 'onPick' | 'onChangeRef' | 'style' | 'className'
>;

export interface InputProps extends FrameProps, InheritedProps {
  store: BoundStore;
  /** Dotted path of the value in `store`. */
  entry: string;
  validator?: FieldRules;
  textCase?: 'uppercase' | 'lowercase';
  /** Suggestions offered while typing. */
  hint?: readonly unknown[];
  button?: ButtonProps;
  callback?: () => void;
  /** Set after a failed submit. Shows errors even if the field is focused or empty. */
  isSubmitted?: boolean;
}

const MIN_HINT_LENGTH = 3;
const MAX_HINTS = 5;

function hintsFor(typedText: string, texts: readonly unknown[]): string[] {
  if (typedText.length < MIN_HINT_LENGTH) return [];
  return texts
    .filter((text) => typeof text === 'string')
    .filter((text) => text.toLowerCase().includes(typedText.toLowerCase()))
    .sort((one, other) => one.length - other.length)
    .slice(0, MAX_HINTS);
}

function convertCase(value: unknown, textCase: InputProps['textCase']): unknown {
  if (textCase === 'uppercase') return String(value).toUpperCase();
  return textCase === 'lowercase' ? String(value).toLowerCase() : value;
}

export const Input = observer(function Input({
  store,
  entry,
  validator,
  textCase,
  hint,
  button,
  callback,
  isSubmitted = false,
  title,
  inject,
  tooltip,
  half,
  className,
  id,
  onFocus,
  onBlur,
  ...input
}: InputProps) {
  const ownId = useId();
  const inputId = id ?? ownId;
  const element = useRef<TextElement>(null);
  const [isFocused, setFocused] = useState(false);
  const [hints, setHints] = useState<string[]>([]);
  const [typedText, setTypedText] = useState('');

  const value = valueAt(store, entry);
  // Keeps the text as typed and changes the case with CSS. Replacing the text would move the caret to its
  // end.
  const isTypedTextShown =
    textCase !== undefined && typedText !== '' && convertCase(typedText, textCase) === value;
  const isEmpty = value === undefined || value === null || value === '';
  const blockingRule = failedRule(store, entry);
  const message = Validator.exec(blockingRule ?? validator, store, entry, true);
  const isInvalid =
    typeof message === 'object' &&
    (isSubmitted || blockingRule !== undefined || (Boolean(value) && !isFocused));

  const storeValue = (newValue: unknown, text = '') => {
    setTypedText(text);
    store.set(entry, convertCase(newValue, textCase));
    if (hint) setHints(hintsFor(text, hint));
    callback?.();
  };

  const applyHint = (text: string) => {
    store.set(entry, text);
    setHints([]);
    element.current?.focus();
  };

  return (
    <FieldFrame
      {...{ title, inject, tooltip, half, className }}
      id={inputId}
      error={isInvalid}
      disabled={input.disabled}
      helperText={
        <>
          {hints.length > 0 && (
            <span className="Input--hints">
              {hints.map((text) => (
                <TextButton
                  key={text}
                  value={text}
                  variant="outlined"
                  className="Input--hint"
                  // Keeps the focus in the field, so that the on-screen keyboard stays open.
                  onMouseDown={(event) => event.preventDefault()}
                  onPress={() => applyHint(text)}
                />
              ))}
            </span>
          )}
          {isInvalid && (
            <span className="HelpText--error">
              {isEmpty ? (
                <Text id="LoginOrSignup.Errors.required" />
              ) : (
                <Text id={message.id} inject={message.inject} />
              )}
            </span>
          )}
        </>
      }
      endAdornment={
        button && (
          <Button size="small" outline lower {...button} className="OutlinedField--button Input--button" />
        )
      }
    >
      <TextInput
        {...input}
        id={inputId}
        value={isTypedTextShown ? typedText : value}
        style={isTypedTextShown ? { textTransform: textCase } : undefined}
        aria-invalid={isInvalid || undefined}
        aria-describedby={helperIdOf(inputId)}
        onFocus={() => {
          setFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setFocused(false);
          onBlur?.();
        }}
        onChange={({ target }, rawValue) =>
          storeValue(rawValue === undefined ? target.value : rawValue, target.value)
        }
        onPick={(choice) => storeValue(choice instanceof Date ? choice : (choice?.name ?? ''))}
        onChangeRef={element}
      />
    </FieldFrame>
  );
});
