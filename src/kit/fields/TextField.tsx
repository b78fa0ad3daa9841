import { type ComponentPropsWithRef, useId } from 'react';
import { FormErrors } from './FormErrors';
import { helperIdOf, OutlinedField, type OutlinedFieldProps } from './OutlinedField';

export interface TextFieldProps
  extends Omit<ComponentPropsWithRef<'input'>, 'id'>,
    Pick<OutlinedFieldProps, 'label' | 'helperText' | 'endAdornment'> {
  id?: string;
  /** Error messages, shown instead of the helper text. */
  errors?: readonly string[];
}

export function TextField({
  id,
  label,
  errors = [],
  helperText,
  endAdornment,
  className,
  // The styles detect an empty field by `:placeholder-shown`, which needs a placeholder.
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
        // iPhones replace words that they don't know, such as a username, whatever `spellCheck` says.
        autoCorrect={input.spellCheck === false ? 'off' : undefined}
        {...input}
        id={inputId}
        placeholder={placeholder}
        aria-invalid={isWrong || undefined}
        aria-describedby={helperIdOf(inputId)}
      />
    </OutlinedField>
  );
}
