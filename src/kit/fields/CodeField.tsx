import { useEffect, useEffectEvent } from 'react';
import { readSmsCode } from '@/device/readSmsCode';
import { notRecorded } from '../notRecorded';
import { CODE_LENGTH, PinSlots } from './PinSlots';
import './CodeField.css';

export interface CodeFieldProps {
  label: string;
  value: string;
  onChange: (value: string) => void;
  /** Accepts letters. Codes that confirm a phone number contain digits only. */
  hasLetters?: boolean;
  /** Fills in the code from the text message if the browser supports it. */
  readsMessages?: boolean;
}

export function CodeField({
  label,
  value,
  onChange,
  hasLetters = false,
  readsMessages = false,
}: CodeFieldProps) {
  const fillIn = useEffectEvent(onChange);

  useEffect(() => {
    if (!readsMessages) return undefined;
    const abortController = new AbortController();
    void readSmsCode(abortController).then((code) => code && fillIn(code));
    return () => abortController.abort();
  }, [readsMessages]);

  return (
    <div className="CodeField" {...notRecorded}>
      <PinSlots value={value} />
      <input
        id="single-factor-code-text-field"
        className="CodeField--input"
        aria-label={label}
        value={value}
        onChange={({ target }) =>
          onChange(
            target.value
              .replace(hasLetters ? /[^a-z0-9]/gi : /\D/g, '')
              .toUpperCase()
              .slice(0, CODE_LENGTH),
          )
        }
        inputMode={hasLetters ? 'text' : 'numeric'}
        autoComplete="one-time-code"
        autoCapitalize="characters"
        autoCorrect="off"
        spellCheck={false}
        // biome-ignore lint/a11y/noAutofocus: the only field of the step
        autoFocus
      />
    </div>
  );
}
