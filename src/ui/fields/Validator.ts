import type { ConfigType } from 'dayjs';
import type { TextKey } from '@/i18n/Texts';
import { matches, type RuleOptions, ruleOf } from '@/kit/fields/rules';
import { validate } from '@/kit/fields/validate';
import { type RegexName, regexTable } from '@/lib/regexTable';
import { valueAt } from '@/lib/valueAt';

type FieldFormat = Exclude<RegexName, 'empty' | 'link'>;

/** Rules for one field. Rules that are missing, null, 0, false or '' aren't checked. */
export interface FieldRules {
  /** Minimum length, or with `number` the minimum value. */
  min?: number | null;
  /** Maximum length, or with `number` the maximum value. */
  max?: number | null;
  regex?: FieldFormat | null;
  /** Path of the field that must have the same value. */
  eq?: string | null;
  /** The checkbox must be ticked. */
  bool?: boolean | null;
  incl?: readonly unknown[] | null;
  number?: boolean | null;
  /** Range of dates, both excluded. */
  between?: { min: ConfigType; max: ConfigType } | null;
}

export interface ValidationMessage {
  id: TextKey;
  inject?: (string | number)[];
}

function fieldValue(store: object, path: string): unknown {
  const value = valueAt(store, path) ?? '';
  return typeof value === 'number' ? String(value) : value;
}

/** Parses a date without a time as local time, not as UTC. */
const dateOf = (date: ConfigType): Date => {
  if (typeof date !== 'string') return new Date(Number(date));
  return new Date(date.includes(':') ? date : `${date}T00:00`);
};

const yearOf = (date: ConfigType): string => String(dateOf(date).getFullYear());

const isBetween = ({ min, max }: NonNullable<FieldRules['between']>, value: unknown): boolean => {
  const date = dateOf(String(value));
  return date > dateOf(min) && date < dateOf(max);
};

const withMessage = (id: TextKey, ...inject: (string | number)[]): RuleOptions<ValidationMessage> => ({
  message: inject.length > 0 ? { id, inject } : { id },
});

/** The rule has its own name, because `validate` returns only one message per name. */
const isFilledIn = ruleOf('isFilledIn', (value) => !regexTable.empty.test(String(value)));

/** Counts UTF-16 code units like the services: an emoji has a length of two. */
const lengthRule = (name: string, passes: (length: number) => boolean) =>
  ruleOf(name, (value) => typeof value === 'string' && passes(value.length));

/** Converts the rules for the kit's `validate`, in the order of their messages. */
function rulesOf({ min, max, regex, eq, bool, incl, number, between }: FieldRules, store: object) {
  const rules = [
    min &&
      number &&
      ruleOf('atLeast', (value) => Number(value) >= min)(withMessage('Validation.minNumber', min)),
    min && !number && lengthRule('minLength', (length) => length >= min)(withMessage('Validation.min', min)),
    min && !number && isFilledIn(withMessage('Validation.min', min)),
    max &&
      number &&
      ruleOf('atMost', (value) => Number(value) <= max)(withMessage('Validation.maxNumber', max)),
    max && !number && lengthRule('maxLength', (length) => length <= max)(withMessage('Validation.max', max)),
    regex && matches(regexTable[regex], withMessage(`Regex.${regex}`)),
    eq && ruleOf('equals', (value) => value === valueAt(store, eq))(withMessage('Validation.eq')),
    bool && ruleOf('isTicked', (value) => value === '1' || value === true)(withMessage('Validation.bool')),
    incl && ruleOf('isOneOf', (value) => incl.includes(value))(withMessage('Validation.incl')),
    between &&
      ruleOf('isBetween', (value) => isBetween(between, value))(
        withMessage('Validation.between', yearOf(between.min), yearOf(between.max)),
      ),
  ];
  return rules.filter((rule) => typeof rule === 'object' && rule !== null);
}

export const Validator = {
  /**
   * Returns true for a valid field, otherwise false or, with `wantMessage`, the first error message. Always
   * false if rules, store or path are missing.
   */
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

  /** Fields without rules are never invalid. */
  isBroken(rules: FieldRules | null | undefined, store: object | null | undefined, path: string): boolean {
    return typeof Validator.exec(rules, store, path, true) === 'object';
  },
};
