import { type RefObject, useRef, useState } from 'react';
import { showFirstError } from './showFirstError';
import { useButtonInView } from './useButtonInView';
import { type FormRules, messagesOf, validate } from './validate';

interface Validation<Name extends string> {
  /** Checks the form. If it fails, the first wrong field takes the focus. */
  isValid: () => boolean;
  errorsOf: (name: Name) => string[];
  /** For the element around the fields. */
  form: RefObject<HTMLFormElement | null>;
}

/**
 * The state of a form's rules. Nothing is called wrong before somebody has tried to go on with it; from then on a message
 * goes as soon as its cause is mended.
 */
export function useValidation<Name extends string>(
  rules: FormRules<Name>,
  record: Readonly<Record<NoInfer<Name>, unknown>>,
  { groups, prefix = 'X ' }: { groups?: readonly string[]; prefix?: string } = {},
): Validation<Name> {
  const form = useRef<HTMLFormElement>(null);
  useButtonInView(form);
  const [wrong, setWrong] = useState<readonly string[]>([]);
  const failures = validate(rules, record, groups);

  const isValid = () => {
    setWrong(failures.map(({ property }) => property));
    // After the fields have been marked.
    if (failures.length > 0) requestAnimationFrame(() => showFirstError(form.current));
    return failures.length === 0;
  };

  const errorsOf = (name: Name) => (wrong.includes(name) ? messagesOf(failures, name, prefix) : []);

  return { isValid, errorsOf, form };
}
