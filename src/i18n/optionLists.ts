import type { Dictionary } from '@/lib/translation/dictionary';
import type english from './options/en';

/** Labels by list and code. Lists and codes are the same in every language. */
export type OptionLabels = {
  [List in keyof typeof english]: Record<keyof (typeof english)[List], string>;
};

export type OptionListName = keyof OptionLabels;

/** Option of a dropdown: `input` is its label, `output` the code that is stored and sent. */
export interface Option {
  input: string;
  output?: string;
}

/**
 * Converts the labels to the format of the dictionary, whose options have their position as key: "0", "1", …
 */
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
