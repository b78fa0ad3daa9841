import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';
import { showFirstError } from '@/kit/fields/showFirstError';
import { type FieldRules, Validator } from './Validator';

/** Rules of a button whose validation has failed, by the paths of its fields. */
type RulesByPath = ReadonlyMap<string, FieldRules | undefined>;

const failedChecks = observable.map<object, RulesByPath>([], { deep: false });

/** Returns the field's rule if a button's validation has failed, so that the field can show its error. */
export const failedRule = (store: object | undefined, entry: string): FieldRules | undefined =>
  store && failedChecks.get(store)?.get(entry);

export interface FieldChecks {
  /**
   * Paths of the fields in `store` that must be valid before the button's action runs. `validators` has the
   * rule of each.
   */
  entries?: readonly string[];
  validators?: readonly FieldRules[];
  store?: object;
}

/**
 * Returns a function that validates the fields of a button. After a failure, the invalid fields show their
 * errors until the button unmounts.
 */
export function useFieldChecks({ entries, validators, store }: FieldChecks): (button: Element) => boolean {
  useEffect(() => () => void (store && runInAction(() => failedChecks.delete(store))), [store]);

  return (button) => {
    if (!entries || !validators || !store) return true;
    if (entries.every((entry, index) => Validator.exec(validators[index], store, entry))) return true;
    runInAction(() =>
      failedChecks.set(store, new Map(entries.map((entry, index) => [entry, validators[index]]))),
    );
    // Waits for the fields to render their errors.
    requestAnimationFrame(() =>
      showFirstError(button.closest<HTMLElement>('[role="dialog"]') ?? document.body),
    );
    return false;
  };
}
