import { type ComponentPropsWithRef, type ReactNode, useId } from 'react';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { helperIdOf, OutlinedField } from './OutlinedField';
import './SelectField.css';

type Value = string | number;

type SelectItem = Value | { value: Value; label: Value };

export interface SelectFieldProps extends Omit<ComponentPropsWithRef<'select'>, 'id' | 'value' | 'children'> {
  id?: string;
  items: readonly SelectItem[] | Readonly<Record<string, SelectItem>>;
  value?: Value | null;
  labelTitle: ReactNode;
  error?: boolean;
  errorMsg?: ReactNode;
}

export function SelectField({
  id,
  items,
  value,
  labelTitle,
  error = false,
  errorMsg,
  className,
  ...select
}: SelectFieldProps) {
  const ownId = useId();
  const selectId = id ?? ownId;
  const options = Object.values(items).map((item: SelectItem) =>
    typeof item === 'object' ? item : { value: item, label: item },
  );
  // Without this, a value that isn't among the options, such as the 31st in a shorter month, would select the
  // first option.
  const selectedValue = options.find((option) => String(option.value) === String(value))?.value ?? '';

  return (
    <OutlinedField
      id={selectId}
      label={labelTitle}
      error={error}
      disabled={select.disabled}
      helperText={error && errorMsg}
      endAdornment={!select.disabled && <ChevronDownIcon className="SelectField--arrow" />}
      className={className}
    >
      <select
        aria-describedby={helperIdOf(selectId)}
        {...select}
        id={selectId}
        value={selectedValue}
        data-empty={selectedValue === '' || undefined}
        aria-invalid={error || undefined}
      >
        <option value="" disabled hidden />
        {options.map((option) => (
          <option key={option.value} value={option.value}>
            {option.label}
          </option>
        ))}
      </select>
    </OutlinedField>
  );
}
