import { useState } from 'react';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { phonePrefixes } from '@/kit/fields/phonePrefixes';
import { useTexts } from '../useTexts';
import '@/kit/fields/FieldBox.css';
import './PhoneField.css';

const MOST_DIGITS = 12;

interface PhoneFieldProps {
  /** Hears the dial code and the digits in one text. */
  onChange: (phone: string) => void;
}

/** A phone number with the dial code of its country. */
export function PhoneField({ onChange }: PhoneFieldProps) {
  const { t } = useTexts();
  const [area, setArea] = useState('+39');
  const [digits, setDigits] = useState('');

  const changeArea = (next: string) => {
    setArea(next);
    onChange(next + digits);
  };
  const changeDigits = (text: string) => {
    const next = text
      .replace(/\D/g, '')
      .replace(/^0+(?=\d)/, '')
      .slice(0, MOST_DIGITS);
    setDigits(next);
    onChange(area + next);
  };

  return (
    <div className="FieldBox PhoneField">
      <span className="PhoneField--area">
        {area}
        <ChevronDownIcon fontSize="small" />
        <select
          id="phone-area"
          name="area"
          aria-label={t('PinLogin.dialCode')}
          value={area}
          onChange={({ target }) => changeArea(target.value)}
        >
          {phonePrefixes.map(({ countryCode, label, value }) => (
            <option key={countryCode} value={value}>
              {label}
            </option>
          ))}
        </select>
      </span>
      <input
        className="PhoneField--number"
        type="tel"
        inputMode="numeric"
        autoComplete="tel-national"
        aria-label={t('PinLogin.Step2Title')}
        value={digits}
        onChange={({ target }) => changeDigits(target.value)}
        // biome-ignore lint/a11y/noAutofocus: the step asks for nothing else
        autoFocus
      />
    </div>
  );
}
