import type { KeysOf } from './KeysOf';
import type { TextOptions, TranslationInstance } from './TranslationInstance';

type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/** A text is asked for without its form: "slots" for "slots_one" and "slots_other". */
type WithoutForm<Key extends string, Form extends string> = Key extends `${infer Base}_${Form}`
  ? Base
  : never;

type AskedKey<Key extends string> = Key extends `${string}_${PluralForm}`
  ? WithoutForm<Key, PluralForm>
  : Key;

interface Translate<Key extends string> {
  (key: Key, options?: TextOptions & { context?: undefined }): string;
  /** "price" with the context "annual" has its text in "price_annual". */
  <const Context extends string>(
    key: Key | WithoutForm<Key, Context>,
    options: TextOptions & { context: Context },
  ): string;
  /** The texts of a key that holds several. */
  list(key: Key, values?: TextOptions): string[];
}

export type TextKeyOf<Texts> = AskedKey<KeysOf<Texts>>;

/**
 * What `useTranslation` gives, for texts whose English ones are known: a key that has none is a type error.
 *
 *     export const useTexts: () => TypedTexts<typeof en> = useTranslation;
 */
export interface TypedTexts<Texts> {
  t: Translate<TextKeyOf<Texts>>;
  i18n: TranslationInstance;
}
