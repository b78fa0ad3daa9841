import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import { HelpText } from './HelpText';
import './FieldBox.css';
import './OutlinedField.css';

export interface OutlinedFieldProps {
  /** Of the control. */
  id: string;
  label?: ReactNode;
  /** Marks the field as wrong. */
  error?: boolean;
  disabled?: boolean;
  /** Under the field: a hint, or what is wrong. */
  helperText?: ReactNode;
  /** At the end of the field, such as a button. */
  endAdornment?: ReactNode;
  className?: string;
  /** The control itself. The label stands in it while it is empty, and above its text otherwise. */
  children: ReactNode;
}

export const helperIdOf = (id: string): string => `${id}-HelperText`;

/** A button that holds a value is called by its label and that value, which has an id of its own. */
export const labelIdOf = (id: string): string => `${id}-Label`;
export const valueIdOf = (id: string): string => `${id}-Value`;

/** The frame of every form field: outline, label and the line below. */
export function OutlinedField({
  id,
  label,
  error = false,
  disabled = false,
  helperText,
  endAdornment,
  className,
  children,
}: OutlinedFieldProps) {
  return (
    <div className={classNames('OutlinedField', className)} data-error={error || undefined}>
      <div
        className="FieldBox OutlinedField--box"
        data-error={error || undefined}
        data-disabled={disabled || undefined}
        data-unlabelled={label ? undefined : true}
      >
        {children}
        {label && (
          <label id={labelIdOf(id)} htmlFor={id}>
            {label}
          </label>
        )}
        {endAdornment}
      </div>
      <HelpText id={helperIdOf(id)}>{helperText}</HelpText>
    </div>
  );
}
