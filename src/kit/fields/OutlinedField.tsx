import type { ReactNode } from 'react';
import { classNames } from '../classNames';
import { HelpText } from './HelpText';
import './FieldBox.css';
import './OutlinedField.css';

export interface OutlinedFieldProps {
  /** Of the control. */
  id: string;
  label: ReactNode;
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

/** The frame of the newer form fields: outline, label and the line below. */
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
      >
        {children}
        <label htmlFor={id}>{label}</label>
        {endAdornment}
      </div>
      <HelpText id={helperIdOf(id)}>{helperText}</HelpText>
    </div>
  );
}
