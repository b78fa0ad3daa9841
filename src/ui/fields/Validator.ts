import type { ConfigType } from 'dayjs';
import { MomentStore } from '@/i18n/MomentStore';
import type { TextKey } from '@/i18n/Texts';
import { type RegexName, regexTable } from '@/lib/regexTable';
import { valueAt } from '@/lib/valueAt';

type FieldFormat = Exclude<RegexName, 'empty' | 'link' | 'textFind'>;

/** What one field must be. A rule that is absent, 0, false or empty is not checked. */
export interface FieldRules {
  /** The shortest text, or with `number` the smallest value. */
  min?: number | null;
  /** The longest text, or with `number` the greatest value. */
  max?: number | null;
  regex?: FieldFormat | null;
  /** The path of the field that must hold the same. */
  eq?: string | null;
  /** A box that must be ticked. */
  bool?: boolean | null;
  incl?: readonly unknown[] | null;
  number?: boolean | null;
  /** The dates between which the value lies, both excluded. */
  between?: { min: ConfigType; max: ConfigType } | null;
}

/** What to show under the field: the text's key and the values for its markers. */
export interface ValidationMessage {
  id: TextKey;
  inject?: (string | number)[];
}

/** Numbers are checked as their digits, and nothing as the empty text. */
function fieldValue(store: object, path: string): unknown {
  const value = valueAt(store, path) ?? '';
  return typeof value === 'number' ? String(value) : value;
}

function firstFailure(rules: FieldRules, store: object, value: unknown): ValidationMessage | undefined {
  const { min, max, regex, eq, bool, incl, number, between } = rules;
  const text = String(value);

  if (min && number && !(Number(value) >= min)) return { id: 'Validation.minNumber', inject: [min] };
  if (min && !number && (text.length < min || regexTable.empty.test(text)))
    return { id: 'Validation.min', inject: [min] };
  if (max && number && !(Number(value) <= max)) return { id: 'Validation.maxNumber', inject: [max] };
  if (max && !number && text.length > max) return { id: 'Validation.max', inject: [max] };
  if (regex && !regexTable[regex].test(text)) return { id: `Regex.${regex}` };
  if (eq && value !== valueAt(store, eq)) return { id: 'Validation.eq' };
  if (bool && value !== '1' && value !== true) return { id: 'Validation.bool' };
  if (incl && !incl.includes(value)) return { id: 'Validation.incl' };
  if (between) {
    const start = MomentStore.e(between.min);
    const end = MomentStore.e(between.max);
    const date = MomentStore.e(text);
    if (!date.isAfter(start) || !date.isBefore(end))
      return { id: 'Validation.between', inject: [start.format('YYYY'), end.format('YYYY')] };
  }
  return undefined;
}

/** Checks the fields of forms whose values live in a store. */
export const Validator = {
  /** True when the field keeps its rules; else false, or the message of the first rule that it breaks. */
  exec(
    rules: FieldRules | null | undefined,
    store: object | null | undefined,
    path: string | null | undefined,
    wantMessage = false,
  ): boolean | ValidationMessage {
    if (!rules || !store || !path) return false;
    const failure = firstFailure(rules, store, fieldValue(store, path));
    return failure ? wantMessage && failure : true;
  },
};
