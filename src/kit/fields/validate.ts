import type { Rule } from './rules';

/** The fields of a form, each with its rules in the order of their messages. */
export type FormRules<Name extends string = string> = Readonly<Record<Name, readonly Rule[]>>;

interface Failure {
  property: string;
  value: unknown;
  /** The messages of the rules that failed, by their names. */
  constraints: Record<string, string>;
}

function counts({ always, groups: own = [] }: Rule, groups: readonly string[]): boolean {
  return always || groups.length === 0 || own.some((group) => groups.includes(group));
}

/** Checks a form by the rules of some groups, or by all of them when none is named. */
export function validate<Name extends string>(
  rules: FormRules<Name>,
  record: Readonly<Record<Name, unknown>>,
  groups: readonly string[] = [],
): Failure[] {
  const names = Object.keys(rules) as Name[];
  return names.flatMap((property) => {
    const value = record[property];
    const failed = rules[property].filter((rule) => counts(rule, groups) && !rule.passes(value, record));
    if (failed.length === 0) return [];
    const constraints = failed.map(({ name, message }) => [
      name,
      typeof message === 'string' ? message : message(),
    ]);
    return { property, value, constraints: Object.fromEntries(constraints) };
  });
}

/** What stands under a field, each message once. */
export function messagesOf(failures: readonly Failure[], property: string, prefix = ''): string[] {
  const messages = failures
    .filter((failure) => failure.property === property)
    .flatMap(({ constraints }) => Object.values(constraints));
  return [...new Set(messages)].map((message) => prefix + message);
}
