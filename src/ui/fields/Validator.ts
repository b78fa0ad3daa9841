import type { ConfigType } from 'dayjs';
import type { TextKey } from '@/i18n/Texts';
import { matches, type RuleOptions, ruleOf } from '@/kit/fields/rules';
import { validate } from '@/kit/fields/validate';
import { type RegexName, regexTable } from '@/lib/regexTable';
import { valueAt } from '@/lib/valueAt';

type FieldFormat = Exclude<RegexName, 'empty' | 'link'>;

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

/** A day without a time is one of here, not of Greenwich. */
const dateOf = (date: ConfigType): Date => {
  if (typeof date !== 'string') return new Date(Number(date));
  return new Date(date.includes(':') ? date : `${date}T00:00`);
};

const yearOf = (date: ConfigType): string => String(dateOf(date).getFullYear());

const isBetween = ({ min, max }: NonNullable<FieldRules['between']>, value: unknown): boolean => {
  const date = dateOf(String(value));
  return date > dateOf(min) && date < dateOf(max);
};

const say = (id: TextKey, ...inject: (string | number)[]): RuleOptions<ValidationMessage> => ({
  message: inject.length > 0 ? { id, inject } : { id },
});

/** Has a name of its own: of two rules with one name, a field keeps one message. */
const isFilledIn = ruleOf('isFilledIn', (value) => !regexTable.empty.test(String(value)));

/** The services behind these fields count the room that a text takes: two for an emoji. */
const hasRoom = (name: string, passes: (room: number) => boolean) =>
  ruleOf(name, (value) => typeof value === 'string' && passes(value.length));

/** The same in the kit's rules, in the order of their messages. */
function rulesOf({ min, max, regex, eq, bool, incl, number, between }: FieldRules, store: object) {
  const rules = [
    min && number && ruleOf('atLeast', (value) => Number(value) >= min)(say('Validation.minNumber', min)),
    min && !number && hasRoom('minLength', (room) => room >= min)(say('Validation.min', min)),
    min && !number && isFilledIn(say('Validation.min', min)),
    max && number && ruleOf('atMost', (value) => Number(value) <= max)(say('Validation.maxNumber', max)),
    max && !number && hasRoom('maxLength', (room) => room <= max)(say('Validation.max', max)),
    regex && matches(regexTable[regex], say(`Regex.${regex}`)),
    eq && ruleOf('equals', (value) => value === valueAt(store, eq))(say('Validation.eq')),
    bool && ruleOf('isTicked', (value) => value === '1' || value === true)(say('Validation.bool')),
    incl && ruleOf('isOneOf', (value) => incl.includes(value))(say('Validation.incl')),
    between &&
      ruleOf('isBetween', (value) => isBetween(between, value))(
        say('Validation.between', yearOf(between.min), yearOf(between.max)),
      ),
  ];
  return rules.filter((rule) => typeof rule === 'object' && rule !== null);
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
    const [failure] = validate({ field: rulesOf(rules, store) }, { field: fieldValue(store, path) });
    const [message] = Object.values(failure?.constraints ?? {});
    return message ? wantMessage && message : true;
  },

  /** Whether a field breaks its rules. What has none breaks none. */
  isBroken(rules: FieldRules | null | undefined, store: object | null | undefined, path: string): boolean {
    return typeof Validator.exec(rules, store, path, true) === 'object';
  },
};
