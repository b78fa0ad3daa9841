import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import { HelpText } from './HelpText';
import './FieldBox.css';
import './OutlinedField.css';

export interface OutlinedFieldProps {
  id: string;
  label?: ReactNode;
  error?: boolean;
  disabled?: boolean;
  helperText?: ReactNode;
  endAdornment?: ReactNode;
  className?: string;
  /** The control. The label covers it while it is empty, and is above its text otherwise. */
  children: ReactNode;
}

export const helperIdOf = (id: string): string => `${id}-HelperText`;

/** The accessible name of a field that is a button consists of its label and its value. */
export const labelIdOf = (id: string): string => `${id}-Label`;
export const valueIdOf = (id: string): string => `${id}-Value`;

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
