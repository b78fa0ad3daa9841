import { type ComponentPropsWithRef, type ReactNode, useId } from 'react';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { helperIdOf, OutlinedField } from './OutlinedField';
import './SelectField.css';

type Value = string | number;

/** A plain value is its own label. */
type SelectItem = Value | { value: Value; label: Value };

export interface SelectFieldProps extends Omit<ComponentPropsWithRef<'select'>, 'id' | 'value' | 'children'> {
  id?: string;
  items: readonly SelectItem[] | Readonly<Record<string, SelectItem>>;
  value?: Value | null;
  labelTitle: ReactNode;
  error?: boolean;
  /** Under the field while it is in error. */
  errorMsg?: ReactNode;
}

/** A choice from a list: the phone's own picker, or the browser's. */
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
  // A value that can't be chosen, such as the 31st of a shorter month, must not look like the first option.
  const chosen = options.find((option) => String(option.value) === String(value))?.value ?? '';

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
        {...select}
        id={selectId}
        value={chosen}
        data-empty={chosen === '' || undefined}
        aria-invalid={error || undefined}
        aria-describedby={helperIdOf(selectId)}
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
