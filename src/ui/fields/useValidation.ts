import { type RefObject, useRef, useState } from 'react';
import { useButtonInView } from './useButtonInView';
import { type FieldRules, messagesOf, validate } from './validate';

interface Validation<Name extends string> {
  /** Checks the form. If it fails, the first wrong field takes the focus. */
  isValid: () => boolean;
  errorsOf: (name: Name) => string[];
  /** For the element around the fields. */
  form: RefObject<HTMLFormElement | null>;
}

/**
 * The state of a form's rules. Nothing is called wrong before somebody has tried to go on; from then on a message goes
 * as soon as its cause is mended.
 */
export function useValidation<Name extends string>(
  rules: FieldRules<Name>,
  record: Readonly<Record<NoInfer<Name>, unknown>>,
  { groups, prefix = 'X ' }: { groups?: readonly string[]; prefix?: string } = {},
): Validation<Name> {
  const form = useRef<HTMLFormElement>(null);
  useButtonInView(form);
  const [isAsked, setAsked] = useState(false);
  const check = () => validate(rules, record, groups);
  const failures = isAsked ? check() : [];

  const isValid = () => {
    const hasFailed = check().length > 0;
    setAsked(hasFailed);
    // After the fields have been marked.
    if (hasFailed) requestAnimationFrame(() => showFirstError(form.current));
    return !hasFailed;
  };

  return { isValid, errorsOf: (name) => messagesOf(failures, name, prefix), form };
}

function showFirstError(form: HTMLElement | null) {
  const field = form?.querySelector<HTMLElement>('[aria-invalid="true"]');
  field?.focus({ preventScroll: true });
  field?.scrollIntoView?.({ behavior: 'smooth', block: 'center' });
}
