import { type ComponentPropsWithRef, useId } from 'react';
import { helperIdOf, OutlinedField, type OutlinedFieldProps } from './OutlinedField';

export interface TextFieldProps
  extends Omit<ComponentPropsWithRef<'input'>, 'id'>,
    Pick<OutlinedFieldProps, 'label' | 'error' | 'helperText' | 'endAdornment'> {
  id?: string;
}

/** A line of text with its label inside the outline. */
export function TextField({
  id,
  label,
  error,
  helperText,
  endAdornment,
  className,
  // The style sheet tells an empty field by its placeholder.
  placeholder = ' ',
  ...input
}: TextFieldProps) {
  const ownId = useId();
  const inputId = id ?? ownId;
  return (
    <OutlinedField
      id={inputId}
      label={label}
      error={error}
      disabled={input.disabled}
      helperText={helperText}
      endAdornment={endAdornment}
      className={className}
    >
      <input
        type="text"
        {...input}
        id={inputId}
        placeholder={placeholder}
        aria-invalid={error || undefined}
        aria-describedby={helperIdOf(inputId)}
      />
    </OutlinedField>
  );
}
