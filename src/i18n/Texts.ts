import type { KeysOf } from '@/lib/translation/KeysOf';

/**
 * The English texts by file. Each `en.ts` adds its own, so that a key that has no English text is a type error and no
 * list of files has to be kept.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the files of the texts fill it.
export interface Texts {}

/** Every key of a text, dotted: "Validation.min". */
export type TextKey = { [File in keyof Texts]: KeysOf<Texts[File]> }[keyof Texts];

/** A key that is put together while the app runs, such as one that ends in a server's code. It may have no text. */
export const runtimeKey = (key: string): TextKey => key as TextKey;
