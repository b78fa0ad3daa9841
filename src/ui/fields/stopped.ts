import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';
import { showFirstError } from '@/kit/fields/showFirstError';
import { type FieldRules, Validator } from './Validator';

/** The rules of a button that let nobody go on, by the paths that they look at. */
type Rules = ReadonlyMap<string, FieldRules | undefined>;

const stopped = observable.map<object, Rules>([], { deep: false });

/** The rule that stopped a press, for the field of `entry` to say whether it is still broken. */
export const stoppingRule = (store: object | undefined, entry: string): FieldRules | undefined =>
  store && stopped.get(store)?.get(entry);

export interface Checks {
  /** The fields that must be valid before the press counts: their paths in `store`, and the rules of each. */
  entries?: readonly string[];
  validators?: readonly FieldRules[];
  store?: object;
}

/** Whether a button may go on. Once it may not, its fields say why, wherever they stand, until it is gone. */
export function useChecks({ entries, validators, store }: Checks): (button: Element) => boolean {
  useEffect(() => () => void (store && runInAction(() => stopped.delete(store))), [store]);

  return (button) => {
    if (!entries || !validators || !store) return true;
    if (entries.every((entry, index) => Validator.exec(validators[index], store, entry))) return true;
    runInAction(() => stopped.set(store, new Map(entries.map((entry, index) => [entry, validators[index]]))));
    // After the fields have been marked.
    requestAnimationFrame(() =>
      showFirstError(button.closest<HTMLElement>('[role="dialog"]') ?? document.body),
    );
    return false;
  };
}
