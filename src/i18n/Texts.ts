import type { KeysOf } from '@/lib/translation/KeysOf';

/**
 * English texts by file. Each `en.ts` extends this interface, so that a key without an English text is a type
 * error.
 */
// biome-ignore lint/suspicious/noEmptyInterface: extended by the text files
export interface Texts {}

/** Key of a text: "Validation.min". */
export type TextKey = { [File in keyof Texts]: KeysOf<Texts[File]> }[keyof Texts];

/** Accepts a key that is built at runtime, for example from an error code of the API. It may have no text. */
export const runtimeKey = (key: string): TextKey => key as TextKey;
