import type { KeysOf } from '@/lib/translation/KeysOf';

/**
 * The English texts by namespace. Each texts/<Namespace>/en.ts adds its own entry, so that a key that has no English
 * text is a type error and no list of namespaces has to be kept.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the files of the texts fill it.
export interface Texts {}

/**
 * What the messages say stands by whoever raises them, so their namespaces have several folders: `Error` with what
 * guests can meet, `Error.inside`, and those of the features.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the files of the texts fill it.
export interface ErrorTexts {}
// biome-ignore lint/suspicious/noEmptyInterface: the files of the texts fill it.
export interface SuccessTexts {}

export interface Texts {
  Error: ErrorTexts;
  Success: SuccessTexts;
}

/** The folder `_top` holds the texts that stand in no namespace. */
type TopKey = Texts extends { _top: infer Top } ? KeysOf<Top> : never;

/** Every key of a text, dotted: "Validation.min". */
export type TextKey = TopKey | KeysOf<Omit<Texts, '_top'>>;

/** A key that is put together while the app runs, such as one that ends in a server's code. It may have no text. */
export const runtimeKey = (key: string): TextKey => key as TextKey;
