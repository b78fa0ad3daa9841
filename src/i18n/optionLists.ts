import type { Dictionary } from '@/lib/translation/dictionary';
import type english from './options/en';

/** Every language has the same lists with the same codes. */
export type OptionLabels = {
  [List in keyof typeof english]: Record<keyof (typeof english)[List], string>;
};

export type OptionListName = keyof OptionLabels;

/** A choice of a dropdown: the label on screen and the code that is stored and sent. */
export interface Option {
  input: string;
  output?: string;
}

/** The lists as the dictionary holds them: the options by position, "0", "1", … */
export function optionLists(labels: OptionLabels): Dictionary {
  return Object.fromEntries(
    Object.entries(labels).map(([list, labelsByCode]) => [
      list,
      Object.fromEntries(
        Object.entries(labelsByCode).map(([output, input], position): [number, Dictionary] => [
          position,
          output ? { input, output } : { input },
        ]),
      ),
    ]),
  );
}
