import { type ComponentPropsWithRef, useId } from 'react';
import { FormErrors } from './FormErrors';
import { helperIdOf, OutlinedField, type OutlinedFieldProps } from './OutlinedField';

export interface TextFieldProps
  extends Omit<ComponentPropsWithRef<'input'>, 'id'>,
    Pick<OutlinedFieldProps, 'label' | 'helperText' | 'endAdornment'> {
  id?: string;
  /** What is wrong, one line each, in place of the helper text. */
  errors?: readonly string[];
}

/** A line of text with its label inside the outline. */
export function TextField({
  id,
  label,
  errors = [],
  helperText,
  endAdornment,
  className,
  // The style sheet tells an empty field by its placeholder.
  placeholder = ' ',
  ...input
}: TextFieldProps) {
  const ownId = useId();
  const inputId = id ?? ownId;
  const isWrong = errors.length > 0;
  return (
    <OutlinedField
      id={inputId}
      label={label}
      error={isWrong}
      disabled={input.disabled}
      helperText={isWrong ? <FormErrors errors={errors} /> : helperText}
      endAdornment={endAdornment}
      className={className}
    >
      <input
        type="text"
        {...input}
        id={inputId}
        placeholder={placeholder}
        aria-invalid={isWrong || undefined}
        aria-describedby={helperIdOf(inputId)}
      />
    </OutlinedField>
  );
}
