import { type RefObject, useRef, useState } from 'react';
import { showFirstError } from './showFirstError';
import { useButtonInView } from './useButtonInView';
import { type FormRules, messagesOf, validate } from './validate';

interface Validation<Name extends string> {
  /** Validates the form. If it is invalid, focuses the first invalid field. */
  isValid: () => boolean;
  errorsOf: (name: Name) => string[];
  form: RefObject<HTMLFormElement | null>;
}

/**
 * Validation state of a form. Errors appear after the first call of `isValid` and disappear as soon as they
 * are fixed.
 */
export function useValidation<Name extends string>(
  rules: FormRules<Name>,
  record: Readonly<Record<NoInfer<Name>, unknown>>,
  { groups, prefix = 'X ' }: { groups?: readonly string[]; prefix?: string } = {},
): Validation<Name> {
  const form = useRef<HTMLFormElement>(null);
  useButtonInView(form);
  const [invalidFields, setInvalidFields] = useState<readonly string[]>([]);
  const failures = validate(rules, record, groups);

  const isValid = () => {
    setInvalidFields(failures.map(({ property }) => property));
    // Waits until the fields are marked as invalid.
    if (failures.length > 0) requestAnimationFrame(() => showFirstError(form.current));
    return failures.length === 0;
  };

  const errorsOf = (name: Name) => (invalidFields.includes(name) ? messagesOf(failures, name, prefix) : []);

  return { isValid, errorsOf, form };
}
