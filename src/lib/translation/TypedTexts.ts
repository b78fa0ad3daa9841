import type { KeysOf } from './KeysOf';
import type { TextOptions, TranslationInstance } from './TranslationInstance';

type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** Removes the suffix of a variant: "slots_one" becomes "slots". */
type WithoutSuffix<Key extends string, Form extends string> = Key extends `${infer Base}_${Form}`
  ? Base
  : never;

type KeyWithoutSuffix<Key extends string> = Key extends `${string}_${PluralForm}`
  ? WithoutSuffix<Key, PluralForm>
  : Key;

interface Translate<Key extends string> {
  (key: Key, options?: TextOptions & { context?: undefined }): string;
  /** With the context "annual", the key "price" finds the text "price_annual". */
  <const Context extends string>(
    key: Key | WithoutSuffix<Key, Context>,
    options: TextOptions & { context: Context },
  ): string;
  list(key: Key, values?: TextOptions): string[];
}

export type TextKeyOf<Texts> = KeyWithoutSuffix<KeysOf<Texts>>;

/**
 * What `useTranslation` returns for known English texts: unknown keys are type errors.
 *
 *     export const useTexts: () => TypedTexts<typeof en> = useTranslation;
 */
export interface TypedTexts<Texts> {
  t: Translate<TextKeyOf<Texts>>;
  i18n: TranslationInstance;
}
