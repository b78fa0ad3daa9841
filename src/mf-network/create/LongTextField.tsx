import { type ReactNode, useId } from 'react';
import { helperIdOf, OutlinedField } from '@/kit/fields/OutlinedField';
import './LongTextField.css';

interface LongTextFieldProps {
  label: ReactNode;
  value: string;
  onChange: (text: string) => void;
  /** Maximum length. Longer text is marked as invalid, not cut off. */
  maxLength?: number;
}

export function LongTextField({ label, value, onChange, maxLength }: LongTextFieldProps) {
  const id = useId();
  const isTooLong = maxLength !== undefined && value.length > maxLength;
  return (
    <OutlinedField
      id={id}
      label={label}
      error={isTooLong}
      className="LongTextField"
      helperText={
        maxLength && (
          <span className="LongTextField--count">
            {value.length} / {maxLength}
          </span>
        )
      }
    >
      <textarea
        id={id}
        rows={5}
        placeholder=" "
        value={value}
        aria-invalid={isTooLong || undefined}
        aria-describedby={helperIdOf(id)}
        onChange={({ target }) => onChange(target.value)}
      />
    </OutlinedField>
  );
}
