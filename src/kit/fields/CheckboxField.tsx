import type { ComponentPropsWithRef, ReactNode } from 'react';
import { FormErrors } from './FormErrors';
import { HelpText } from './HelpText';
import './CheckMark.css';
import './CheckboxField.css';

interface CheckboxFieldProps extends Omit<ComponentPropsWithRef<'input'>, 'type'> {
  errors?: readonly string[];
  children: ReactNode;
}

export function CheckboxField({ errors = [], children, ...input }: CheckboxFieldProps) {
  return (
    <label className="CheckboxField">
      <input {...input} type="checkbox" className="CheckMark" aria-invalid={errors.length > 0 || undefined} />
      <span>
        {children}
        <HelpText>
          <FormErrors errors={errors} />
        </HelpText>
      </span>
    </label>
  );
}
