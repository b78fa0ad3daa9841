import { type ReactNode, useId } from 'react';
import { helperIdOf, OutlinedField } from '@/kit/fields/OutlinedField';
import './LongTextField.css';

interface LongTextFieldProps {
  label: ReactNode;
  value: string;
  onChange: (text: string) => void;
  /** Maximum length. Longer text is marked as invalid, not cut off. */
  longest?: number;
}

/** Multi-line text field with a character count. */
export function LongTextField({ label, value, onChange, longest }: LongTextFieldProps) {
  const id = useId();
  const isTooLong = longest !== undefined && value.length > longest;
  return (
    <OutlinedField
      id={id}
      label={label}
      error={isTooLong}
      className="LongTextField"
      helperText={
        longest && (
          <span className="LongTextField--count">
            {value.length} / {longest}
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
