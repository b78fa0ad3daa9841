import type { ComponentPropsWithRef, ReactNode } from 'react';
import { FormErrors } from './FormErrors';
import './CheckboxField.css';

interface CheckboxFieldProps extends Omit<ComponentPropsWithRef<'input'>, 'type'> {
  errors?: readonly string[];
  /** The label. It may hold links. */
  children: ReactNode;
}

export function CheckboxField({ errors = [], children, ...input }: CheckboxFieldProps) {
  return (
    <label className="CheckboxField">
      <input {...input} type="checkbox" aria-invalid={errors.length > 0 || undefined} />
      <span>
        {children}
        <FormErrors errors={errors} />
      </span>
    </label>
  );
}
